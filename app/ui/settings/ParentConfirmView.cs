using Tovana.Common.Script.Manager.Look;

namespace Tovana.Common.Script.Manager.AppSetting.LockLecture;

/// <summary>Asks for a product that a small child does not know yet.</summary>
internal static class ParentConfirmView
{
    private const int LongestAnswer = 2, DigitsInRow = 5;
    private const float KeySize = 130, KeyStep = 146;

    private static readonly Vector2 s_boxSize = new(920, 860);

    public static void Build(Canvas canvas, Action answered, Action close)
    {
        var words = canvas.Game.Locales;
        var (first, second, answer) = (RandomUtil.RandomInt(2) + 2, RandomUtil.RandomInt(9) + 1, "");
        var box = canvas.Panel(Palette.Paper, 60, "question").Place(new(0.5f), size: s_boxSize);
        QuestionBox.AddClose(box, close);
        box.Text(words.Text("ParentConfirmTitle"), 52).Place(new(0.5f, 1), new(0, -90), new(760, 80));
        var question = box.Text($"{first} × {second} =", 96).Place(new(0.5f, 1), new(-70, -230), new(520, 130));
        var typed = box.Text("", 96, Palette.Violet).Place(new(0.5f, 1), new(250, -230), new(200, 130));
        for (var digit = 0; digit < 10; digit++)
        {
            var name = $"{digit}";
            var place = new Vector2(((digit % DigitsInRow) - 2) * KeyStep, 300 - (digit / DigitsInRow * KeyStep));
            box.PillButton(name, Palette.Blue, KeySize, () => Type(name)).Place(new(0.5f, 0), place);
        }
        box.RoundButton(Icons.Confirm, Palette.Green, KeySize, Confirm).Place(new(0.5f, 1), new(0, -370), new(KeySize));
        PopupCanvas.Pop(box);

        void Type(string digit)
        {
            answer = answer.Length < LongestAnswer ? answer + digit : digit;
            (typed.Text, typed.Color) = (answer, Palette.Violet);
        }

        void Confirm()
        {
            if (answer == $"{first * second}")
            {
                answered();
                return;
            }
            (answer, typed.Color) = ("", Palette.Red);
            question.Node.PunchPlace(new(16, 0)).Unscaled();
        }
    }
}
