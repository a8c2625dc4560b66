namespace Tovana.Common.Script.Global.Hoxen;

/// <summary>Tells that a view of the home screen was opened.</summary>
public class HomeViewEnterLogInfo(HomeViewType viewType, EKidLevel kidLevel = EKidLevel.FourAge)
{
    public HomeViewType CurrentViewType { get; } = viewType;

    public HoxenInfo CreateInfo() => new(Hoxen.GetHomeViewName(CurrentViewType), GetEventAction(), Hoxen.Scene);

    /// <summary>The first view has a list for each age.</summary>
    protected virtual string GetEventAction() => CurrentViewType != HomeViewType.HomeMain
        ? HoxenEventActionNameDefine.HomeViewEnter
        : $"{HoxenEventActionNameDefine.HomeViewEnter}( {Hoxen.GetHomeViewName(CurrentViewType)} > {LevelName})";

    private string LevelName => kidLevel switch
    {
        EKidLevel.FourAge => "1단계",
        EKidLevel.SixAge => "2단계",
        EKidLevel.SchoolCourse => "학교용",
        _ => "",
    };
}
