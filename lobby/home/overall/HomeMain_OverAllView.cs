namespace Tovana.Lobby.HomeMain.Views;

/// <summary>All lectures, by age and subject.</summary>
public sealed class HomeMain_OverAllView : UnbuiltView
{
    public override HomeViewType viewType => HomeViewType.HomeAllView;

    /// <summary>Scrolls to the chapter of a lecture.</summary>
    public void JumpTo(string lectureCode) => Game.Log.Warning($"{lectureCode} can't be found yet.");
}
