using Tovana.Common.Script.BaseFramework.Touch;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>A number to choose, by a tap or by carrying it to where it belongs.</summary>
public sealed class NumberCard : LoosePiece
{
    private const float SizeOfTwoDigits = 0.8f, SizeOfThreeDigits = 0.6f;

    public Numeral face = null!;

    public int num { get; private set; }

    public void Show(int number)
    {
        num = number;
        face.Show(number);
        face.Node.LocalScale = new(number < 10 ? 1 : number < 100 ? SizeOfTwoDigits : SizeOfThreeDigits);
    }
}
