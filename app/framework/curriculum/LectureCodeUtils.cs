using System.Text.RegularExpressions;

namespace Tovana.Common.Utils;

/// <summary>Reads lecture codes: one or two letters that tell the subject, and three or four digits.</summary>
public static partial class LectureCodeUtils
{
    private const string YoungestLevel = "FOUR_TO_FIVE";

    private static readonly (ELectureSubject Subject, string Name)[] s_subjectKorMappingInfo =
    [
        (ELectureSubject.Coding, "코딩"), (ELectureSubject.Math, "수학"), (ELectureSubject.Logic, "논리"),
        (ELectureSubject.Social, "사회성"), (ELectureSubject.Experimental, "실험실"), (ELectureSubject.Common, "공통"),
    ];

    private static readonly (ELectureSubject Subject, string Name)[] s_subjectOverallCategoryMappingInfo =
    [
        (ELectureSubject.Coding, "Coding"), (ELectureSubject.Math, "Math"), (ELectureSubject.Logic, "Logic"),
        (ELectureSubject.Social, "Social"), (ELectureSubject.Experimental, "Lab"),
    ];

    /// <summary>What the catalogue calls a part of mathematics; empty for anything else.</summary>
    public static string GetMathSubCategoryKorName(string? strCategory) =>
        Enum.TryParse<OverAllViewSubCategoryType>(strCategory, ignoreCase: true, out var part) ? GetMathSubCategoryKorName(part) ?? "" : "";

    public static string? GetMathSubCategoryKorName(OverAllViewSubCategoryType category) => category switch
    {
        OverAllViewSubCategoryType.Measure => "측정",
        OverAllViewSubCategoryType.Number => "수",
        OverAllViewSubCategoryType.Operation => "연산",
        OverAllViewSubCategoryType.Shape => "도형",
        _ => null,
    };

    public static bool VerifyLectureCodeFormat(string? lectureCode) => lectureCode is not null && WholeCode().IsMatch(lectureCode);

    /// <summary>Every code within a text.</summary>
    public static IReadOnlyList<string> ExtractLectureCode(string str) => [.. AnyCode().Matches(str).Select(static match => match.Value)];

    public static ELectureSubject GetLectureSubject(string? lectureCode) =>
        lectureCode is null || WholeCode().Match(lectureCode) is not { Success: true } code ? ELectureSubject.None : code.Groups["letters"].Value switch
        {
            "C" => ELectureSubject.Coding,
            "E" => ELectureSubject.Experimental,
            "SE" => ELectureSubject.Social,
            "TT" => ELectureSubject.Test,
            ['M', ..] => ELectureSubject.Math,
            ['L', ..] => ELectureSubject.Logic,
            _ => ELectureSubject.None,
        };

    public static string? GetLectureSubjectNameInLectureBasicDataTable(ELectureSubject subject) =>
        s_subjectKorMappingInfo.FirstOrDefault(pair => pair.Subject == subject).Name;

    /// <summary>The subject of a record: some have the word of the table, others that of the screen.</summary>
    public static ELectureSubject GetSubject(string? subjectKorName) =>
        s_subjectKorMappingInfo.FirstOrDefault(pair => pair.Name == subjectKorName || pair.Subject.ToKo() == subjectKorName).Subject;

    public static ELectureSubject GetSubjectWithOverallCategory(string? strCategory) =>
        s_subjectOverallCategoryMappingInfo.FirstOrDefault(pair => pair.Name.Equals(strCategory, StringComparison.OrdinalIgnoreCase)).Subject;

    public static string GetKorStringWithOverallCategory(string? strCategory) => GetSubjectWithOverallCategory(strCategory).ToKo();

    /// <summary>The age for which the first list with this lecture is made; the youngest when none has it.</summary>
    public static string GetLectureLevel(IReadOnlyList<OverAllList> overAllLists, string? lectureCode) =>
        VerifyLectureCodeFormat(lectureCode) ? overAllLists.FirstOrDefault(list => list.GetSceneDataInfo(lectureCode) is not null)?.level ?? YoungestLevel : YoungestLevel;

    [GeneratedRegex("^(?<letters>[A-Z]{1,2})[0-9]{3,4}\\z")]
    private static partial Regex WholeCode();

    [GeneratedRegex("[A-Z]{1,2}[0-9]{3,4}")]
    private static partial Regex AnyCode();
}
