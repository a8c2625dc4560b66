using Tovana.Contents.Logic.LC402;

namespace Tovana.Contents.Logic.LC606;

/// <summary>The carts again, now with all that one needs for something: to paint, to wash, in the rain, for music and for a birthday.</summary>
public sealed class LC606Scene : LC402Scene
{
    /// <summary>Below the blackboard: one can draw with it, too.</summary>
    private static readonly Rect s_chalk = Rect.FromEdges(-380, -25, -235, 35);

    /// <summary>On the rail in the bathroom.</summary>
    private static readonly Rect s_towels = Rect.FromEdges(-600, 105, -360, 280);

    protected override IReadOnlyList<CartRound> Rounds =>
    [
        new(Backdrops.Classroom, Guests.Get("grandfather"), Colors.Green, LC606_SoundKey.paint_hi, ["paintbrush", "artist palette", "crayon"], LC606_SoundKey.paint_told, LC606_SoundKey.paint_question,
            "pencil", LC606_SoundKey.paint_smile, ("hammer", LC606_SoundKey.hammer)) { Weather = AddChalk },
        new(Backdrops.Bathroom, Guests.Get("mother"), Colors.Purple, LC606_SoundKey.wash_hi, ["soap", "sponge", "toothbrush"], LC606_SoundKey.wash_told, LC606_SoundKey.wash_question,
            "towel", LC606_SoundKey.wash_smile, ("bread", LC606_SoundKey.bread)) { AlsoAt = s_towels, Dress = static mother => mother.Put(Fit.Waist, Things.Dirt(), 130, new(0, 50)) },
        new(Backdrops.Park.In(Season.Autumn), Guests.Get("uncle"), Colors.Yellow, LC606_SoundKey.rain_hi, ["coat", "rubber boot", "rain hat"], LC606_SoundKey.rain_told, LC606_SoundKey.rain_question,
            "umbrella", LC606_SoundKey.rain_smile, ("sunglasses", LC606_SoundKey.sunglasses)) { Weather = static stage => stage.AddRain() },
        new(Backdrops.Stage, Guests.Get("princess"), Colors.Blue, LC606_SoundKey.music_hi, ["drum", "guitar", "trumpet"], LC606_SoundKey.music_told, LC606_SoundKey.music_question,
            "violin", LC606_SoundKey.music_smile, ("running shoe", LC606_SoundKey.shoe)) { Dress = static princess => princess.Node.Add<Voice>(static voice => voice.speaker = Speaker.Woman) },
        new(Backdrops.Garden.At(Daytime.Evening), Guests.Get("grandmother"), Colors.Orange, LC606_SoundKey.party_hi, ["unlit birthday cake", "balloon", "wrapped gift"], LC606_SoundKey.party_told, LC606_SoundKey.party_question,
            "party hat", LC606_SoundKey.party_smile, ("broom", LC606_SoundKey.broom)),
    ];

    private static void AddChalk(Node stage)
    {
        var chalk = new Node("chalk", stage) { LocalPosition = new(s_chalk.Center, 0) };
        chalk.Area(s_chalk.Size);
        OnlyShown.Add(chalk, LC606_SoundKey.chalk);
    }
}
