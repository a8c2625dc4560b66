namespace Tovana.Contents.Logic.LD409;

/// <summary>A bus, a train, a rocket and a ship, which all have lost two parts.</summary>
public sealed class LD409Scene : Lecture
{
    private const float Apart = 205, Seabed = -800;
    private const int PartOrder = 31;

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xBFE3F2));
        scene.Stage<LD409_Stage>(static stage =>
        {
            var bench = stage.Park(Backdrops.Street, "bus", Cast.Dodu);
            (stage.hi, stage.smile, stage.byeBye) = (LD409_SoundKey.hello0, LD409_SoundKey.bye0, LD409_SoundKey.s04_bushhorn);
            stage.showHandGuideAtAppear = true;
            var (wheel, door) = (PartPlace.Of(stage.hero, "wheel1", PartOrder), PartPlace.Of(stage.hero, "door", PartOrder));
            stage.Offer(new(wheel, LD409_SoundKey.intro, LD409_SoundKey.wheel0good), bench, Apart,
                (Pictures.Get("stop sign"), LD409_SoundKey.wheel0bad0), (wheel.Part, null), (Pictures.Get("pizza"), LD409_SoundKey.wheel0bad1));
            stage.Offer(new(door, LD409_SoundKey.door0, LD409_SoundKey.door0good), bench, Apart,
                (door.Part, null), (Pictures.Get("ladder"), LD409_SoundKey.door0bad0), (Pictures.Get("window"), LD409_SoundKey.door0bad1));
        });
        scene.Stage<LD409_Stage>(static stage =>
        {
            var bench = stage.Park(Backdrops.RailwayStation, "train", Cast.Vezez);
            (stage.hi, stage.smile, stage.byeBye, stage.shutsDoors) = (LD409_SoundKey.hello1, LD409_SoundKey.bye1, LD409_SoundKey.trainwhistle, true);
            var wheel = PartPlace.Of(stage.hero, "wheel1", PartOrder);
            var bell = PartPlace.On(stage.hero, "frame", Pictures.Get("bell"), new(20, 232), 76, PartOrder);
            stage.Offer(new(wheel, LD409_SoundKey.wheel1, LD409_SoundKey.wheel1good), bench, Apart,
                (wheel.Part, null), (Pictures.Get("mantelpiece clock"), LD409_SoundKey.wheel1bad1), (Pictures.Get("gear"), LD409_SoundKey.wheel1bad0));
            stage.Offer(new(bell, LD409_SoundKey.bell1, LD409_SoundKey.bell1good), bench, Apart,
                (Pictures.Get("top hat"), LD409_SoundKey.bell1bad0), (Pictures.Get("trophy"), LD409_SoundKey.bell1bad1), (bell.Part, null));
        });
        scene.Stage<LD409_Stage>(static stage =>
        {
            var bench = stage.Park(Backdrops.Meadow.At(Daytime.Night), "rocket", Cast.Bimo);
            (stage.hi, stage.smile, stage.byeBye, stage.isRising) = (LD409_SoundKey.hello3, LD409_SoundKey.bye3, LD409_SoundKey.s01_explode, true);
            var door = PartPlace.Of(stage.hero, "door", PartOrder);
            var star = PartPlace.On(stage.hero, "frame", Pictures.Get("star"), new(0, 368), 62, PartOrder);
            stage.Offer(new(door, LD409_SoundKey.door3, LD409_SoundKey.door3good), bench, Apart,
                (Pictures.Get("doughnut"), LD409_SoundKey.door3bad0), (Pictures.Get("window"), LD409_SoundKey.door3bad1), (door.Part, null));
            stage.Offer(new(star, LD409_SoundKey.star3, LD409_SoundKey.star3good), bench, Apart,
                (star.Part, null), (Pictures.Get("snowflake"), LD409_SoundKey.star3bad0), (Pictures.Get("sun"), LD409_SoundKey.star3bad1));
        });
        scene.Stage<LD409_Stage>(static stage =>
        {
            var bench = stage.Park(Backdrops.Sea, "ship", Cast.Vezo, bottom: Seabed);    // a jetty
            (stage.hi, stage.smile, stage.byeBye) = (LD409_SoundKey.hello2, LD409_SoundKey.bye2, LD409_SoundKey.s05_shiphorn1);
            stage.whale = stage.Node.Figure(Animals.Get("whale"), new(-40, -520), 0.6f, order: 45);
            var anchor = PartPlace.On(stage.hero, "frame", Pictures.Get("anchor"), new(150, 84), 84, PartOrder);
            var ring = PartPlace.On(stage.hero, "frame", Pictures.Get("ring buoy"), new(-30, 84), 74, PartOrder);
            stage.Offer(new(anchor, LD409_SoundKey.anchor2, LD409_SoundKey.anchor2good), bench, Apart,
                (Pictures.Get("closed umbrella"), LD409_SoundKey.anchor2bad0), (Pictures.Get("key"), LD409_SoundKey.anchor2bad1), (anchor.Part, null));
            stage.Offer(new(ring, LD409_SoundKey.ring2, LD409_SoundKey.ring2good), bench, Apart,
                (Pictures.Get("basketball"), LD409_SoundKey.ring2bad0), (ring.Part, null), (Pictures.Get("spiral shell"), LD409_SoundKey.ring2bad1));
        });
    }
}
