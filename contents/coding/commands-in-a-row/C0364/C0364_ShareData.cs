namespace Tovana.Contents.Coding.C0364;

/// <summary>Remembers to the farewell who was found.</summary>
public sealed class C0364_ShareData : ShareData
{
    public readonly List<C0364_AnimalData> found = [];
}
