namespace Tovana.Common.Script.Global.Hoxen;

/// <summary>What the statistics call some of the things that happen.</summary>
public static class HoxenEventActionNameDefine
{
    public const string UnityStart = "앱 시작", ParentMain = "보호자 메인", HomeViewEnter = "UI 진입", LevelTip = "단계 설명 툴팁 열기";
}
