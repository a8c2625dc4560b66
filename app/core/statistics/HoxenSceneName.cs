namespace Tovana.Common.Script.Global.Hoxen;

/// <summary>What the statistics call the app's screens.</summary>
public static class HoxenSceneName
{
    public const string
        Splash = "스플래시",
        ParentMain = "보호자 페이지 > 메인",
        HomeLectureChangeSubCategory = "커리큘럼 > 전체보기(주제별수학)",
        ContinuousPlayPopup = "이어 하기 팝업",
        CourseWorkPopup = "창작물 확인 팝업";
}
