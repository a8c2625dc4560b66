using Tovana.Common.Utils.Lecture;

namespace Tovana.Contents.Exp.E1661;

/// <summary>Four pictures on the astronaut's screen show how she lives. They are dark until the child touches them.</summary>
public sealed class E1661Game1 : FennikExpStage, IShowsOnCard
{
    private const int Stars = 20;
    private const float BeforeWords = 0.5f, BreathSeconds = 1, LastSeconds = 4;

    public SkeletonRenderer lina = null!;

    /// <summary>Drinking, eating, sleeping, and the earth.</summary>
    public SpriteRenderer[] items = [];
    public ParticleSystem clearEffect = null!;

    private static readonly string[] s_lines = [E1661_SoundKey.Star1, E1661_SoundKey.Star3, E1661_SoundKey.Star2, E1661_SoundKey.Star4];

    Node IShowsOnCard.OnCard => lina.Node;

    protected override void OnCreate()
    {
        foreach (var item in items)
            item.Color = Color.Rgb(0x8C93BE);
    }

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(E1661_SoundKey.BGM007);
        await Pause(BreathSeconds);
        await Say(E1661_SoundKey.Leo1);
        await Pause(BreathSeconds);
        GiveTask(E1661_SoundKey.Bimo5);
        for (IReadOnlyList<Node> dark = [.. items.Select(static item => item.Node)]; dark.Count > 0;)
        {
            var turn = Explore(dark, E1661_SoundKey.Bimo5);
            if (dark.Count == items.Length)
                ShowStep();
            var item = await turn;
            dark = [.. dark.Where(other => other != item)];
            await Show(item, isLast: dark.Count == 0);
        }
        await Pause(BreathSeconds);
        clearEffect.PlayOnce();
        SoundLoader.PlaySfxFromKey(E1661_SoundKey.GameClear);
        await Pause(BeforeWords);
        await Task.WhenAll(Say(E1661_SoundKey.Bimo10), Pause(LastSeconds));
        CompleteStage();
    }

    private async Task Show(Node item, bool isLast)
    {
        var index = Array.FindIndex(items, one => one.Node == item);
        items[index].Color = Color.White;
        SoundLoader.PlaySfxFromKey(E1661_SoundKey.GameTouch);
        SoundLoader.PlaySfxFromKey(E1661_SoundKey.Found);
        Node.Effect(Particles.Stars, order: Stars).PlayOnce(item.Position);
        item.Appear();
        await Pause(BeforeWords);
        await Say(s_lines[index]);
        if (index != items.Length - 1 || isLast)
            return;
        await Pause(BeforeWords);
        SoundLoader.PlayFromKey(E1661_SoundKey.Bimo9);
    }
}
