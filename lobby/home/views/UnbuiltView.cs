namespace Tovana.Lobby.HomeMain.Views;

/// <summary>A view that is still to be built: it can be opened and left, and says that nothing is there yet.</summary>
public abstract class UnbuiltView : HomeMain_View
{
    private TopBar _bar = null!;

    protected override void Build()
    {
        _bar = TopBar.Create(this);
        _bar.Back(() => Manager.Entry.OnBackButtonClick());
        _bar.Title($"{viewType}");
        this.Friend(Cast.Bimo, "push", Corner.Middle, new(0, -200));
    }

    protected override void Arrange() => _bar.Rect.Size = new(Manager.ContentWidth, TopBar.Height);
}
