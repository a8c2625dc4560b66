using Tovana.Contents.Logic.LM411;

namespace Tovana.Contents.Logic.LM412;

/// <summary>The dance from which several friends slip away at once.</summary>
public sealed class LM412Scene : LM411Scene
{
    protected override IEnumerable<LM411_Round> Rounds =>
    [
        new(Backdrops.Playground, Colors.Blue, [Vezo, Dozo, Bimo], [Vezo, Bimo], [Dozo], LM412_SoundKey.look_1, LM412_SoundKey.ask_1),
        new(Backdrops.DinosaurLand, Colors.Green, [Zerodavi, Vezez, Dozo, Vezo], [Vezez, Dozo], [Vezo, Zerodavi], LM412_SoundKey.look_2, LM412_SoundKey.ask_2),
        new(Backdrops.Street.At(Daytime.Evening), Colors.Orange, [Bimo, Vezo, Zerodavi, Vezez], [Zerodavi, Bimo], [Dozo, Vezo], LM412_SoundKey.look_3, LM412_SoundKey.ask_3),
        new(Backdrops.FarmYard, Colors.Red, [Dozo, Bimo, Vezez, Vezo], [Vezo, Dozo], [Zerodavi, Bimo, Vezez], LM412_SoundKey.look_4, LM412_SoundKey.ask_4),
        new(Backdrops.AmusementPark, Colors.Purple, [Vezez, Zerodavi, Bimo, Dozo], [Vezez, Bimo, Dozo], [Vezo, Zerodavi], LM412_SoundKey.look_5, LM412_SoundKey.ask_5),
    ];

    protected override int LongRounds => 2;

    protected override bool HasOpening => true;

    protected override int[] OtherMusic => [1, 3];
}
