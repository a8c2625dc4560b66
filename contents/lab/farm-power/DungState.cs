namespace Tovana.Contents.Exp;

/// <summary>What has become of dung: it is soft at first, then dry, and pressed into fuel at last.</summary>
public enum DungState
{
    Fresh,
    Dried,
    Fuel,
}
