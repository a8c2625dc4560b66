using System.Text;

namespace Tovana.Common.Utils;

/// <summary>Korean letters and their parts.</summary>
public static class KoreanUtils
{
    public const char KorBegin = '\uAC00', KorEnd = '\uD7A3', JaumBegin = '\u3131', JaumEnd = '\u314E', MoumBegin = '\u314F', MoumEnd = '\u3163';
    public const string ChosungTable = "ㄱㄲㄴㄷㄸㄹㅁㅂㅃㅅㅆㅇㅈㅉㅊㅋㅌㅍㅎ";
    public const string JungsungTable = "ㅏㅐㅑㅒㅓㅔㅕㅖㅗㅘㅙㅚㅛㅜㅝㅞㅟㅠㅡㅢㅣ";
    public const string JongsungTable = "ㄱㄲㄳㄴㄵㄶㄷㄹㄺㄻㄼㄽㄾㄿㅀㅁㅂㅄㅅㅆㅇㅈㅊㅋㅌㅍㅎ";

    private const int FinalsAndNone = 28;

    public static bool IsKorean(char c) => c is (>= KorBegin and <= KorEnd) or (>= JaumBegin and <= MoumEnd);

    /// <summary>Whether a syllable ends in a consonant.</summary>
    public static bool HasFinalConsonant(char c) => FinalConsonant(c) is not null;

    /// <summary>The consonant in which a syllable ends; null for a vowel.</summary>
    public static char? FinalConsonant(char c) => c is >= KorBegin and <= KorEnd && (c - KorBegin) % FinalsAndNone is > 0 and var final ? JongsungTable[final - 1] : null;

    /// <summary>Puts the parts of syllables together.</summary>
    public static string Compose(string s) => s.Normalize(NormalizationForm.FormKC);

    /// <summary>Takes syllables apart.</summary>
    public static string Decompose(string s) => s.Normalize(NormalizationForm.FormKD);
}
