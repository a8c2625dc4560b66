namespace Tovana.Contents.Logic.LR407;

/// <summary>A frog crosses five ponds, and finds a hat behind each of them.</summary>
[SoundsOf(typeof(OnlyShown))]
public sealed class LR407Scene : Lecture
{
    private const float Water = -225, Bank = -215;

    private static readonly HopSounds s_sounds = new(
        LR407_SoundKey.hero_appear02, LR407_SoundKey.blink, LR407_SoundKey.button_appear, LR407_SoundKey.fail, LR407_SoundKey.stageclear, LR407_SoundKey.giftbox_open, LR407_SoundKey.hero_clear, LR407_SoundKey.hero_fxsmoke, LR407_SoundKey.croak, LR407_SoundKey.croak, LR407_SoundKey.croak);

    private static Picture[] Hats => [Stock.Hats.Pointed(Colors.Red), Pictures.Get("top hat"), Stock.Hats.Cook, Pictures.Get("billed cap"), Pictures.Get("crown")];

    protected override void Build()
    {
        var (leaf, flower, stone, log, turtle) = (SteppingStones.Leaf, SteppingStones.Flower, SteppingStones.Stone, SteppingStones.Log, SteppingStones.Turtle);
        HopScene.Build(Code, s_sounds, LR407_SoundKey.intro0_0,
        [
            Round(0, Backdrops.Meadow.In(Season.Spring), [leaf, stone, log, leaf, stone, log], 5, [leaf, stone], LR407_SoundKey.row_0, LR407_SoundKey.hint_0, LR407_SoundKey.hat_0),
            Round(1, Backdrops.Mountainside, [leaf, leaf, turtle, turtle, leaf, leaf], 5, [turtle, stone], LR407_SoundKey.row_1, LR407_SoundKey.hint_1, LR407_SoundKey.hat_1),
            Round(2, Backdrops.Orchard.In(Season.Autumn), [stone, turtle, flower, stone, turtle, flower], 5, [stone, turtle], LR407_SoundKey.row_2, LR407_SoundKey.hint_2, LR407_SoundKey.hat_2),
            Round(3, Backdrops.FairyLand, [flower, flower, log, log, flower, flower], 5, [log, stone], LR407_SoundKey.row_3, LR407_SoundKey.hint_3, LR407_SoundKey.hat_3),
            Round(4, Backdrops.Castle.At(Daytime.Evening), [log, flower, turtle, log, flower, turtle], 5, [flower, log], LR407_SoundKey.row_4, LR407_SoundKey.hint_4, LR407_SoundKey.hat_4),
        ], Water, Bank, static stage => stage.Picture(SteppingStones.Pond, new(-112, -280), order: 1));
    }

    private static HopRound Round(int hats, Backdrop where, HopTile[] row, int gap, HopTile[] others, string told, string hint, string thanks) =>
        new(where, row, gap, others, (Frog(hats), Frog(hats + 1)), Hats[hats], told, hint, thanks);

    /// <summary>It wears the last hat that it has found.</summary>
    private static SkeletonData Frog(int hats) => Cast.Of(Guests.LookOf("frog") with { Name = $"frog with hat {hats}", Hat = hats == 0 ? null : Hats[hats - 1] });
}
