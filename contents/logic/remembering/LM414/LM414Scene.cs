using Tovana.Contents.Logic.LM602;

namespace Tovana.Contents.Logic.LM414;

/// <summary>Somebody goes home in seven places: straight there, in a roundabout way, or past somebody else.</summary>
public sealed class LM414Scene : LM602Scene
{
    protected override IReadOnlyList<LM602_Round> Rounds =>
    [
        new(Backdrops.Pasture, HouseRoof.Pointed, [Colors.Yellow, Colors.Red], 1,
            LM414_SoundKey.look_1, LM414_SoundKey.ask_1, LM414_SoundKey.told_1,
            new LM602_Walker(Guests.Get("grandmother"), "", Way.Enter(1))),
        new(Backdrops.Mountainside.At(Daytime.Evening), HouseRoof.Battlements, [Colors.Blue, Colors.Orange], 0,
            LM414_SoundKey.look_2, LM414_SoundKey.ask_2, LM414_SoundKey.told_2,
            new LM602_Walker(Guests.Get("witch"), "", Way.Wander, Way.Wander, Way.Enter(0))),
        new(Backdrops.AmusementPark, HouseRoof.Striped, [Colors.Green, Colors.Red, Colors.Purple], 1,
            LM414_SoundKey.look_3, LM414_SoundKey.ask_3, LM414_SoundKey.told_3,
            new LM602_Walker(Cast.Dodu, "", Way.Wander, Way.Enter(1))),
        new(Backdrops.HouseFront.In(Season.Autumn), null, [Colors.Pink, Colors.Green, Colors.Orange], 2,
            LM414_SoundKey.look_4, LM414_SoundKey.ask_4, LM414_SoundKey.told_4,
            new LM602_Walker(Guests.Get("girl"), LM414_SoundKey.girl_left, Way.Visit(0), Way.Enter(2))) { Found = Pictures.Get("teddy bear") },
        new(Backdrops.SnowField, HouseRoof.Dome, [Colors.Orange, Colors.Blue, Colors.Red], 1,
            LM414_SoundKey.look_5, LM414_SoundKey.ask_5, LM414_SoundKey.told_5,
            new LM602_Walker(Guests.Get("polar bear"), "", Way.Go(420, -450), Way.Go(-420, -400), Way.Go(200, -350), Way.Enter(1)),
            new LM602_Walker(Cast.Vezo, "", Way.Go(0, -500), Way.Stumble, Way.Leave)),
        new(Backdrops.Meadow.At(Daytime.Night), HouseRoof.Pointed, [Colors.Red, Colors.Green, Colors.Purple, Colors.Orange], 3,
            LM414_SoundKey.look_6, LM414_SoundKey.ask_6, LM414_SoundKey.told_6,
            new LM602_Walker(Cast.Vovev, "", Way.Go(-400, -400), Way.Worry, Way.Enter(3))),
        new(Backdrops.Moon, HouseRoof.Station, [Colors.Yellow, Colors.Pink, Colors.Green, Colors.Blue], 3,
            LM414_SoundKey.look_7, LM414_SoundKey.ask_7, LM414_SoundKey.told_7,
            new LM602_Walker(Guests.Get("robot"), "", Way.Go(-200, -400), Way.Go(450, -400), Way.Go(300, -400), Way.Stumble, Way.Go(-200, -430), Way.Enter(3))),
    ];
}
