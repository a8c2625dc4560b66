namespace Tovana.Lobby.HomeMain.Views;

/// <summary>The first page: today's lectures, and picked ones.</summary>
public sealed class HomeMainView : HomeMain_View
{
    private HomeMainViewTopUI _top = null!;

    public override HomeViewType viewType => HomeViewType.HomeMain;

    protected override void Build() => _top = HomeMainViewTopUI.Create(this, Manager);

    protected override void Arrange() => _top.Bar.Rect.Size = new(Manager.ContentWidth, TopBar.Height);

    protected override Task Fill()
    {
        _top.Refresh();
        return Task.CompletedTask;
    }
}
