namespace Tovana.Common.Utils;

/// <summary>What subjects are called on the screen in Korean.</summary>
public static class LectureSubjectKo
{
    public const string None = "", Math = "수학", Logic = "논리", Coding = "놀이코딩", Social = "사회성", Experimental = "AI놀이", Test = "테스트";
}
