namespace Tovana.Contents.Logic.LM408;

/// <summary>What is on a button.</summary>
public enum IconEnum
{
    Circle,
    Triangle,
    Cross,
}
