namespace Tovana.Stock;

/// <summary>Reads numbers that stand on sheets before a camera. What it isn't sure of it doesn't read at all, nor what is mirrored.</summary>
public static class PhotoReader
{
    private const int MostDigits = 3, NumbersOfADigit = 6;

    /// <summary>One digit that isn't sure spoils its number: better nothing than an 8 for an 18.</summary>
    private const float Sure = 0.6f;

    /// <summary>In print a 1 looks much like a 7, but it is narrower, and the net isn't quite sure of it then.</summary>
    private const float NarrowSeven = 0.58f, SureOfSeven = 0.92f;

    private static readonly Lazy<Model> s_net = new(static () => new(Path.Combine(Installed.Folder, "stock", "writing", "read-number.onnx"), mayFindNothing: true));

    /// <summary>All numbers in a photo, the tallest first.</summary>
    public static IReadOnlyList<FoundNumber> ReadNumbers(Texture photo)
    {
        var picture = new Snapshot(photo);
        var seen = s_net.Value.Run<float>(("rgb", Model.Table(picture.Bytes, picture.Height, picture.Width)));
        var digits = seen.Chunk(NumbersOfADigit).Select(static digit => new FoundNumber(IsOne(digit) ? "1" : $"{digit[4]:0}", new(digit[0], digit[1]), new(digit[2], digit[3]), digit[5]));
        var numbers = new List<List<FoundNumber>>();
        foreach (var digit in digits.OrderBy(static digit => digit.From.X))
            if (numbers.Find(number => number[^1].GoesOnWith(digit)) is { } begun)
                begun.Add(digit);
            else
                numbers.Add([digit]);
        return [.. numbers.Where(static number => number.Count <= MostDigits).Select(Join).Where(static number => number.Sure >= Sure).OrderByDescending(static number => number.To.Y - number.From.Y)];
    }

    private static bool IsOne(float[] digit) => (int)MathF.Round(digit[4]) == 7 && digit[5] < SureOfSeven && digit[2] - digit[0] < NarrowSeven * (digit[3] - digit[1]);

    private static FoundNumber Join(List<FoundNumber> digits) => digits.Aggregate(static (number, digit) =>
        new(number.Text + digit.Text, Vector2.Min(number.From, digit.From), Vector2.Max(number.To, digit.To), MathF.Min(number.Sure, digit.Sure)));
}
