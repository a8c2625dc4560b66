namespace Tovana.Modules.LostNumbers;

/// <summary>The numbers are lights. Nobody hangs them on a wire that is switched on: only when all are back do they shine, and twinkle at once.</summary>
public sealed class LightsStage : LostNumbersStage
{
    private const int Twinkles = 3, Chimes = 4;
    private const float GlowSeconds = 0.3f;

    private readonly Dictionary<LostNumber, SpriteRenderer> _glows = [];

    protected override void OnCreate()
    {
        foreach (var number in numbers)
        {
            var glow = number.tile.Picture(s_glow, default, 330, order: 8);
            glow.Color = Color.White.WithAlpha(0);
            _glows[number] = glow;
        }
    }

    protected override async Task Celebrate()
    {
        await ShowAll();
        for (var i = 0; i < Chimes; i++)
        {
            SoundLoader.PlaySfxFromKey(sounds.Finale);
            // While the last chime is heard, the last lights go out.
            if (i < Twinkles)
                foreach (var number in numbers)
                    Twinkle(number, Game.Random.Range(0f, 1f)).Forget();
            await Pause(1);
        }
    }

    private async Task Twinkle(LostNumber number, float wait)
    {
        await Pause(wait);
        Greet(number);
        var glow = _glows[number];
        glow.FadeTo(1, GlowSeconds);
        await Pause(2 * GlowSeconds);
        glow.FadeTo(0, GlowSeconds);
    }

    private static readonly Picture s_glow = Picture.Draw("glow of a light", 200, 200, static p => p.Shadow(Shape.Circle(46), Color.Rgb(0xFFE98A), 46));
}
