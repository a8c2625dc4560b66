using System.Text;

namespace Tovana.Engine;

/// <summary>What came back from an address.</summary>
public sealed record WebAnswer(int Status, IReadOnlyDictionary<string, string> Headers, byte[] Body)
{
    public string Text => Encoding.UTF8.GetString(Body);
}
