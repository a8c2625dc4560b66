using Tovana.Stock;

namespace Tovana.Common.Script.Manager.Look;

/// <summary>Big round buttons that a small finger can't miss.</summary>
public static class RoundButtons
{
    private const float IconShare = 0.62f;

    private static readonly Picture s_disk = Picture.Draw("disk", 200, 200, static p =>
    {
        p.Shadow(Shape.Circle(84), Color.Black.WithAlpha(0.2f), 10, y: -8);
        p.Fill(Shape.Circle(90), Color.White);
    });

    /// <summary>A coloured disk with a sign on it and a white rim. It sounds when it is touched.</summary>
    public static Image RoundButton(this Component parent, Picture icon, Color color, float size, Action clicked)
    {
        var rim = parent.Image(new Sprite(s_disk), icon.Name).Place(new(0.5f), size: new(size));
        rim.Panel(color, size).Place(new(0.5f), size: new(size * 0.78f)).IsTarget = false;
        rim.Image(new Sprite(icon)).Place(new(0.5f), size: new(size * IconShare)).IsTarget = false;
        rim.Button(() =>
        {
            rim.Game.PlayEffect("touch");
            clicked();
        });
        return rim;
    }

    /// <summary>Plays an effect of the interface as soon as it is made.</summary>
    public static void PlayEffect(this Game game, string effect) => Play(game, effect).Forget();

    private static async Task Play(Game game, string effect) =>
        SoundManager.Instance.PlaySfx(await game.Services.Get<SoundStock>().Effect(effect), Volume);

    private const float Volume = 0.6f;
}
