using Tovana.Contents.Logic.LM601;

namespace Tovana.Contents.Logic.LM409;

/// <summary>Drummers out of doors, who say the colour of each drum.</summary>
public sealed class LM409Scene : LM601Scene
{
    private static readonly DrumKind
        s_blue = Blue with { Name = LM409_SoundKey.blue },
        s_green = Green with { Name = LM409_SoundKey.green },
        s_yellow = Yellow with { Name = LM409_SoundKey.yellow },
        s_orange = Red with { Color = Colors.Orange, Reply = LM409_SoundKey.fail_R, Later = LM409_SoundKey.later_R, Never = LM409_SoundKey.never_R, Name = LM409_SoundKey.orange };

    protected override IEnumerable<DrumRound> Rounds =>
    [
        new(Backdrops.Playground, Guests.Get("girl"), [s_blue, s_yellow], [1, 0], LM409_SoundKey.look_1, LM409_SoundKey.ask_1, LM409_SoundKey.told_1),
        new(Backdrops.FarmYard, Cast.Dodu, [s_orange, s_green, s_blue], [0, 2], LM409_SoundKey.look_2, LM409_SoundKey.ask_2, LM409_SoundKey.told_2),
        new(Backdrops.Garden.In(Season.Autumn), Guests.Get("grandfather"), [s_yellow, s_blue, s_orange], [1, 2, 0], LM409_SoundKey.look_3, LM409_SoundKey.ask_3, LM409_SoundKey.told_3),
        new(Backdrops.PlayStreet.At(Daytime.Evening), Guests.Get("boy"), [s_green, s_orange, s_yellow, s_blue], [0, 3, 1], LM409_SoundKey.look_4, LM409_SoundKey.ask_4, LM409_SoundKey.told_4),
        new(Backdrops.SnowField.At(Daytime.Night), Cast.Rudov, [s_orange, s_blue, s_green, s_yellow], [3, 2, 0, 1], LM409_SoundKey.look_5, LM409_SoundKey.ask_5, LM409_SoundKey.told_5),
    ];

    protected override bool HasCurtain => false;
}
