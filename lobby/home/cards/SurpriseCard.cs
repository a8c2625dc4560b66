namespace Tovana.Lobby.HomeMain.Views;

/// <summary>Stands for a lecture that is still being made: a present that can't be opened yet, but hops and rattles when it is touched.</summary>
internal sealed class SurpriseCard : Component
{
    private const float HopHeight = 46, HopSeconds = 0.5f, RattleDegrees = 9;

    private Image _ground = null!;
    private Node _present = null!;

    public static SurpriseCard Create(Component parent, Vector2 size)
    {
        var ground = parent.Panel(Color.White, size.X * 0.11f, "surprise").Place(Corner.Middle, size: size);
        var card = ground.Node.Add<SurpriseCard>(card => card._ground = ground);
        ground.Panel(Color.White.WithAlpha(0.5f), size.X, "Glow").Place(Corner.Middle, size: new(size.X * 0.72f)).IsTarget = false;
        var present = ground.Image(new Sprite(Things.Gift()), "Present").Place(Corner.Middle, size: new(size.X * 0.5f));
        (present.KeepsShape, present.IsTarget, card._present) = (true, false, present.Node);
        ground.TouchButton(card.Hop, HomeMainSoundKey.Surprise);
        return card;
    }

    public void Show(SceneDataInfo lecture) => _ground.Color = CardColors.Of(lecture).Lighter(0.62f);

    private void Hop()
    {
        Game.Tweens.Complete(_present);
        _present.MoveLocalTo(new Vector2(0, HopHeight), HopSeconds / 2).BackAndForth(2).Ease(Ease.OutQuad);
        _present.PunchTurn(RattleDegrees, HopSeconds);
        this.Say("HomeSurprise").Forget();
    }
}
