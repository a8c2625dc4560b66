namespace Tovana.Contents.Exp.E0563;

/// <summary>The apps on Zerodavi's computer.</summary>
public enum IconType
{
    Bimo,
    Message,
    Movie,
    Music,
    Camera,
}
