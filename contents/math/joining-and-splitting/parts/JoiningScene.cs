namespace Tovana.Contents.Math.JoiningAndSplitting;

/// <summary>A lecture in which a whole is split into parts, or parts become a whole. Friends stand behind a table, each with a box for its part.</summary>
public abstract class JoiningScene : Lecture
{
    protected const float TrayY = 292;

    protected const int FriendOrder = 5, TableOrder = 10, PartOrder = 40, TrayOrder = 50;

    /// <summary>The colours of the first, the second and the third part.</summary>
    protected static Color[] PartColors { get; } = [Colors.Red, Colors.Green, Colors.Blue];

    /// <param name="cover">The colour between two stages.</param>
    protected LectureScene<BasicEntry, ShareData, StageBase> Begin(Color cover)
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(cover);
        return scene;
    }

    /// <summary>Places three friends and their boxes, into which a whole is shared out.</summary>
    /// <param name="room">How many pieces fit into each box.</param>
    /// <param name="spot">How much room each piece has there.</param>
    /// <param name="piece">How large the largest piece is outside.</param>
    /// <param name="tagAt">How far above the middle of a box its tag is, in heights of the box.</param>
    protected static void Parts(DivideStage stage, Color table, SkeletonData[] friends, Func<Color, Vessel> box, int whole, int room, float spot, float piece, float tagAt = -0.08f)
    {
        const float Apart = 440;
        stage.Node.AddTabletop(table, TableOrder);
        stage.friends = Friends(stage.Node, friends, new(0, -215), Apart, 350);
        stage.parts = [.. Arrange.Row(friends.Length, Apart).Select((at, i) => PartBox.Add(stage.Node, box(PartColors[i]), at + new Vector2(0, -300), 370, spot, piece, PartOrder, tagAt))];
        foreach (var part in stage.parts)
        {
            part.Node.Area(new(Apart - 20, 500), new(0, 50));
            part.Node.Add<DropPlace>(place => (place.Room, place.Spot) = (room, part.Spot));
        }
        stage.total = stage.Node.Numeral(whole, new(0, TrayY), 230, Colors.Orange, TrayOrder);
    }

    protected static SkeletonRenderer[] Friends(Node parent, SkeletonData[] friends, Vector2 middle, float apart, float height) =>
        [.. Arrange.Row(friends.Length, apart).Select((at, i) => parent.Figure(friends[i], middle + at, height: height, order: FriendOrder))];

    /// <summary>Puts a tray high above the table on two legs.</summary>
    protected static Node OnLegs(SpriteRenderer tray)
    {
        const float Reach = 440;
        var leg = Picture.Draw("leg of a high tray", 30, Reach, static p => p.Solid(Craft.Box(0, 0, 28, Reach - 4, 10), Colors.Wood, 8));
        foreach (var side in new[] { -1, 1 })
            tray.Node.Picture(leg, new(side * ((tray.Sprite!.Size.X / 2) - 50), -Reach / 2), Reach, FriendOrder - 1);
        return tray.Node;
    }

    /// <summary>A button that adds such a thing.</summary>
    protected static ClickableObject AddButton(Node parent, Picture thing, Color color, Vector2 at)
    {
        var button = parent.Picture(RoundButton(color), at, 210, PartOrder).Node;
        button.Picture(thing, new(0, 8), 100, PartOrder + 1);
        button.Area(new(240, 220));
        return button.Add<ClickableObject>();
    }

    protected static Picture RoundButton(Color color) => Picture.Draw($"round button {color}", 230, 230, p =>
    {
        p.Solid(Shape.Circle(default, 108), color, 18);
        p.Fill(Shape.Circle(new(0, 8), 82), color.Lighter(0.6f));
    });
}
