using Tovana.Common.Script.BaseFramework.Touch;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>A number to choose, by a tap or by carrying it to where it belongs.</summary>
public sealed class NumberCard : LoosePiece
{
    public Numeral face = null!;

    public int num { get; private set; }

    public void Show(int number)
    {
        num = number;
        face.Show(number);
    }
}
