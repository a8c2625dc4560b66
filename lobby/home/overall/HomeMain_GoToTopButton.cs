namespace Tovana.Lobby.HomeMain.Views.OverAllView;

/// <summary>Leads back to the top of a long list, and shows only further down.</summary>
internal sealed class HomeMain_GoToTopButton : Component
{
    private const float Size = 128, Seconds = 0.35f;

    private static readonly Picture s_up = Picture.Draw("up", 100, 100, static p => p.Stroke(Shape.Draw(static line => line.Move(-28, -12).Line(0, 16).Line(28, -12)), Color.White, 17));

    public static HomeMain_GoToTopButton Create(Component parent, ScrollView observed)
    {
        var place = parent.Box("Top").Place(Corner.BottomRight, new(-70, 90), new(Size));
        var button = place.Node.Add<HomeMain_GoToTopButton>();
        place.RoundButton(s_up, Palette.Violet, Size, () => observed.ScrollTo(new(0, 1), Seconds).Ease(Ease.OutQuad), HomeMainSoundKey.Drop).Fill().Node.Name = "ToTop";
        place.Node.IsSwitchedOn = false;
        observed.Moves.Subscribe(position => place.Node.Pop(position.Y < 0.999f, Seconds)).AddTo(parent);
        return button;
    }
}
