namespace Tovana.Common.Script.Global.Hoxen;

/// <summary>Tells from which view somebody came to the reasons for a login.</summary>
public sealed class LoginDescriptionEnterLogInfo(HomeViewType prevView) : HomeViewEnterLogInfo(HomeViewType.LoginDescription)
{
    protected override string GetEventAction()
    {
        var own = Hoxen.GetHomeViewName(CurrentViewType);
        return $"{HoxenEventActionNameDefine.HomeViewEnter}({(prevView == CurrentViewType ? own : $"{Hoxen.GetHomeViewName(prevView)} > {own}")})";
    }
}
