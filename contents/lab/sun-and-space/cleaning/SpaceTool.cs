namespace Tovana.Contents.Exp;

/// <summary>What catches junk in space. Its number is kept for the next lecture.</summary>
public enum SpaceTool
{
    Net,
    Tongs,
    Pads,
}
