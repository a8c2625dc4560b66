namespace Tovana.Contents.Math.MN650.Scripts;

/// <summary>Numbers in words, in the language that the child's family reads.</summary>
public static class MN650_Words
{
    private static readonly string[] s_ones = ["", "하나", "둘", "셋", "넷", "다섯", "여섯", "일곱", "여덟", "아홉"];
    private static readonly string[] s_tens = ["", "열", "스물", "서른", "마흔", "쉰", "예순", "일흔", "여든", "아흔"];

    public static string Of(int number) => LocalizationUtils.SelectedLocaleCode != ELocaleCode.KoKr ? NumberWords.Of(number) : number switch
    {
        100 => "백",
        1000 => "천",
        _ => s_tens[number / 10 % 10] + s_ones[number % 10],
    };
}
