namespace Tovana.Contents.Exp.E0963;

/// <summary>What the tube over the tank can do besides moving.</summary>
internal enum E0963_CommandType
{
    /// <summary>Lets a lump of dung fall.</summary>
    Poop,
}
