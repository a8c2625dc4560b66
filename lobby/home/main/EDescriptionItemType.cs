namespace Tovana.Lobby.HomeMain.Views;

/// <summary>The parts of the first page that are explained to a new child.</summary>
public enum EDescriptionItemType
{
    ParentButton,
    OverAllButton,
    MiniCurriculumPanel,
    FirstCurationPanel,
    MyPageButton,
    CurationLevelToggle,
}
