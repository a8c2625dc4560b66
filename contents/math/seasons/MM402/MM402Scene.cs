using static Tovana.Contents.Math.MM402.EMM402_ObjectType;

namespace Tovana.Contents.Math.MM402;

/// <summary>A day at the beach: friends get what they need for the sea, and there are castles to build.</summary>
public sealed class MM402Scene : OpenWorldScene
{
    private const float Width = 3600, Farthest = 30, Shore = -132, Horizon = 360, FriendSize = 0.6f;

    /// <summary>Where the finger goes with a friend.</summary>
    private static readonly Vector3 s_inTheSea = new(-330, 15, 0), s_onTheSand = new(230, -170, 0);

    private static readonly ParticleSettings s_bubbles = Particles.Bubbles with { Bursts = [], Loops = true, Rate = 26 };

    protected override void Build() => Build<MM402_Stage, ItemRecord>(Backdrops.Bay, Width, Farthest, static stage =>
    {
        stage.items = BeachThings.All;
        stage.water = stage.Node.LandPlace(new(0, Shore), Shape.Box(Rect.FromEdges(-Width, 0, Width, Screen.Height)));
        stage.skyClickableObject = stage.Node.Sky(Horizon);
        AddFriends(stage);
        stage.AddTray(Color.Rgb(0xFFF6E0),
        [
            .. BeachThings.All.Select(item => new[] { item.InTray(stage.Node) }),
            [.. Enumerable.Range(0, 4).Select(number => new ObjectPair((int)Castle1 + number, Things.SandCastle(number), () => Castle(stage.Node, number)))],
            [InTray(stage.Node, Ch6), InTray(stage.Node, Ch7), InTray(stage.Node, Ch8), InTray(stage.Node, Ch5)],
            [InTray(stage.Node, Bimo), InTray(stage.Node, Dozo)],
        ]);
    });

    private static void AddFriends(MM402_Stage stage)
    {
        Live(Ch2, new(-690, -215)).Wishes(stage.Guides, MM402_SoundKey.kr_mm402_na_01, BeachThings.Get(Parasol).Picture, static type => type == (int)Parasol, wantsItself: true);
        Live(Vezo, new(620, -260)).Wishes(stage.Guides, MM402_SoundKey.kr_mm402_na_02, Things.SandCastle(0), static type => type is >= (int)Castle1 and <= (int)Castle4);
        var boy = Live(Ch1, new(-360, -230));
        boy.Wishes(stage.Guides, MM402_SoundKey.kr_mm402_na_03, BeachThings.Get(LifeGuard).Picture, () =>
            boy.CanSwim ? stage.Bring(boy, static () => s_inTheSea) : stage.Hand(boy, BeachThings.Get(LifeGuard)));
        var dodu = Live(Dodu, new(190, -85), Tube);
        dodu.Wishes(stage.Guides, MM402_SoundKey.kr_mm402_na_04, Pictures.Get("sun"), () => stage.Bring(dodu, static () => s_onTheSand));

        var (left, right) = (Live(Ch3, new(1130, -210)), Live(Ch4, new(1480, -230)));
        var ball = left.Node.Picture(Pictures.Get("volleyball"), new(MM402_BallCharacter.BesideFeet.X, MM402_BallCharacter.BesideFeet.Y), 56, order: 30).Node;
        var (one, other) = (left.Node.Get<MM402_BallCharacter>()!, right.Node.Get<MM402_BallCharacter>()!);
        (one.otherCharacter, other.otherCharacter, one.ball, other.ball) = (other, one, ball, ball);

        stage.characters.Add(Friend(stage.Node, Ch5, new(-1130, -20), Board));
        stage.characters.Add(BeachThings.Get(Goggles).Make(stage.Node, new(-90, -310)));
        var castle = Castle(stage.Node, 2);
        castle.Node.Position = new(-1480, -250, 0);
        stage.characters.Add(castle);

        MM402_Character Live(EMM402_ObjectType type, Vector2 at, EMM402_ObjectType item = None)
        {
            var friend = Friend(stage.Node, type, at, item);
            friend.destroyable = false;
            stage.characters.Add(friend);
            return friend;
        }
    }

    private static SkeletonData Figure(EMM402_ObjectType type) => type switch
    {
        Ch1 => Guests.Get("boy"),
        Ch2 => Guests.Get("grandmother"),
        Ch3 => Guests.Get("girl"),
        Ch4 => Guests.Get("child"),
        Ch5 => Guests.Get("frog"),
        Ch6 => Guests.Get("hamster"),
        Ch7 => Guests.Get("monkey"),
        Ch8 => Guests.Get("cat"),
        Dodu => Cast.Dodu,
        Bimo => Cast.Bimo,
        Vezo => Cast.Vezo,
        _ => Cast.Dozo,
    };

    private static ObjectPair InTray(Node stage, EMM402_ObjectType type) => new((int)type, Figure(type).ToPicture("greeting", 0.3f), () => Friend(stage, type, default));

    private static MM402_Character Friend(Node stage, EMM402_ObjectType type, Vector2 at, EMM402_ObjectType item = None)
    {
        var figure = stage.Figure(Figure(type), at, FriendSize).Node;
        if (type is Ch3 or Ch4)
            figure.Add<MM402_BallCharacter>();
        else
            figure.Add<PlavoOpenWorldReactionObject>(static own => own.openingAction = true);
        return figure.Add<MM402_Character>(own =>
        {
            (own.objectType, own.bubbleParticle) = ((int)type, figure.Effect(s_bubbles, at: new(0, 30)));
            own.Item = item == None ? null : BeachThings.Get(item);
        });
    }

    private static MM402_Object Castle(Node stage, int number)
    {
        var castle = stage.Figure(Rigs.Prop(Things.SandCastle(number), 190), default).Node;
        castle.Add<MM402_Castle>(own => own.dust = castle.Effect(Particles.Puff, at: new(0, 50)));
        return castle.Add<MM402_Object>(own => own.objectType = Castle1 + number);
    }
}
