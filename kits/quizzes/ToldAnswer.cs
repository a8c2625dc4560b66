namespace Tovana.Modules.Common.Krunet;

/// <summary>An answer that somebody tells about.</summary>
public sealed class ToldAnswer : BaseClickItem
{
    /// <summary>What is said when it comes, and why it doesn't help.</summary>
    public string told = "", reply = "";
}
