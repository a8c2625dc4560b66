using System.Globalization;
using Tovana.Common.Script.Global.L10n.Scripts;

namespace Tovana.Lobby.HomeMain.Views;

/// <summary>What is written beside the pictures of a child.</summary>
public static class CourseWorkWords
{
    private const string AfterConsonant = "이가", AfterVowel = "가";

    /// <summary>Ends of names in Latin letters after which a Korean syllable stays closed. All others are spoken with a vowel behind them: "David" is "데이비드".</summary>
    private static readonly string[] s_closedEnds = ["b", "c", "k", "l", "le", "m", "me", "n", "ne", "ng", "p", "q", "t"];

    /// <summary>Tells whose pictures these are.</summary>
    public static string GetTitleText(string? nickname) => Fill("CourseWorkTitle", nickname);

    /// <summary>Tells that there are none yet.</summary>
    public static string GetEmptyText(string? nickname) => Fill("CourseWorkEmpty", nickname);

    /// <summary>Where the lecture was found in which it was made, and its subject.</summary>
    public static string GetSubjectText(CourseWorkInfo work)
    {
        var list = Text(work.type switch
        {
            "OVERALL" => "CourseWorkFromAll",
            "CURATION" => "CourseWorkFromSeries",
            _ => "CourseWorkFromToday",
        });
        var subject = LectureCodeUtils.GetSubject(work.subject);
        return $"{list} > {(subject == ELectureSubject.None ? work.subject : Text($"SubjectName{subject}"))}";
    }

    /// <summary>The day on which it was made; empty when nobody knows.</summary>
    public static string GetDateText(CourseWorkInfo work) =>
        DateTime.TryParseExact(work.registerDate, "yyyy-MM-dd'T'HH:mm:ss", CultureInfo.InvariantCulture, DateTimeStyles.None, out var date)
            ? DateWords.Short(date)
            : "";

    /// <summary>The Korean particle behind a name, by how its end is spoken.</summary>
    public static string GetNicknamePostposition(string? nickname)
    {
        if (string.IsNullOrEmpty(nickname))
            return "";
        var name = nickname.ToLowerInvariant();
        var last = name[^1];
        var endsInConsonant = KoreanUtils.IsKorean(last) ? KoreanUtils.HasFinalConsonant(last)
            : char.IsNumber(last) ? last is '0' or '1' or '3' or '6' or '7' or '8'
            : s_closedEnds.Any(end => name.EndsWith(end, StringComparison.Ordinal));
        return endsInConsonant ? AfterConsonant : AfterVowel;
    }

    private static string Fill(string key, string? nickname)
    {
        var particle = LocalizationUtils.SelectedLocaleCode == ELocaleCode.KoKr ? GetNicknamePostposition(nickname) : "";
        return Game.Current.Locales.Fill(key, $"{nickname}{particle}").Trim();
    }

    private static string Text(string key) => Game.Current.Locales.Text(key);
}
