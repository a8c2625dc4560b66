namespace Tovana.Common.Script.Global.Hoxen;

/// <summary>Tells which subject was opened in the view of all lectures; of mathematics also which part: "Math/Shape".</summary>
public sealed class AllViewEnterLogInfo(string category) : HomeViewEnterLogInfo(HomeViewType.HomeAllView)
{
    protected override string GetEventAction()
    {
        var names = category.Split('/') is [var subject, var part, ..]
            ? $"{LectureCodeUtils.GetKorStringWithOverallCategory(subject)} > {LectureCodeUtils.GetMathSubCategoryKorName(part)}"
            : LectureCodeUtils.GetKorStringWithOverallCategory(category);
        return $"{HoxenEventActionNameDefine.HomeViewEnter}({Hoxen.GetHomeViewName(CurrentViewType)} > {names})";
    }
}
