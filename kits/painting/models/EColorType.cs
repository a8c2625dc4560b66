namespace Tovana.Modules.Common.Plavo.Lecture.Coding.XDPaint;

/// <summary>The colours that a script can give to clothes.</summary>
public enum EColorType
{
    White,
    Black,
    Orange,
    Yellow,
    Green,
    Blue,
    Brown,
    Pink,
    Red,
    Violet,
}
