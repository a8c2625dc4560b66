/*
 * Builds the stages of the lecture: guests at a table, travellers on a train, and boxes on a belt.
 * Each builder sets up its scenery, lets Lay put the loose pieces in a row, and enters pieces and
 * drop places in the stage's choices and places. The order numbers decide what covers what, and
 * the pieces, at 60, lie above the scenery built here.
 */
namespace Tovana.Contents.Math.Polygons;

/// <summary>A lecture about shapes and the number of their sides.</summary>
public abstract class PolygonsScene : Lecture
{
    protected const float CounterEdge = -212;

    private const float BeltTop = -125, PiecesAt = -385, Apart = 30, TouchMargin = 8;

    /// <summary>Where a bag stands on the floor of a wagon, seen from the middle of who sits there.</summary>
    private static readonly Vector2 s_besideFeet = new(84, -56);

    private static readonly Color[] s_colors = [Colors.Red, Colors.Blue, Colors.Green, Colors.Orange, Colors.Purple, Colors.Pink];

    /// <summary>Shapes at a table, a plate before each, and biscuits for them.</summary>
    internal static void AddGuests(GuestsStage stage, Polygon[] biscuits)
    {
        const float Edge = -50, GuestSize = 0.74f, GuestsApart = 284, Plate = 62;
        stage.Node.AddTabletop(Color.Rgb(0x68BDB2), order: 20, Edge);
        stage.guests = [.. Heroes.All.Zip(Arrange.Row(Heroes.All.Length, GuestsApart), (hero, at) =>
        {
            var guest = stage.Node.Sit(hero, new(at.X, Edge - 36), GuestSize, order: 10);
            stage.Node.Picture(s_plate, new(at.X, Edge - 130), Plate, order: 22);
            // The place is counted from the guest, so the guest's position is taken off a point on
            // the stage. That point, at -140, is 40 above the middle of the plate.
            var table = new Vector2(at.X, Edge - 90) - guest.Node.LocalPosition.AsVector2();
            return Guest.Add(guest, table, new(GuestsApart - 14, 420), new(0, 130));
        })];
        stage.choices.AddRange(Lay(stage.Node, Material.Biscuit, 1.15f, biscuits));
        stage.places.AddRange(stage.guests.Select(static guest => guest.Place));
        stage.isOnlyCarried = stage.showHandGuideAtAppear = true;
    }

    /// <summary>A train with a shape on each wagon, and a suitcase for each on the platform.</summary>
    internal static void AddTravellers(GuestsStage stage, float rails, Polygon[] suitcases)
    {
        const float Floor = 139, Size = 0.66f, WagonsApart = 284, BagSize = 0.6f;
        var train = stage.train = new Node("train", stage.Node) { LocalPosition = new(0, rails, 0) };
        stage.guests = [.. Heroes.All.Zip(Arrange.Row(Heroes.All.Length, WagonsApart), (hero, at) =>
        {
            train.Ride(OpenVehicles.FlatWagon(1, hero.Color.Darker(0.12f)), at, order: 10);
            // Guests sit in the train's node and move with it, while the suitcases are laid on the
            // stage and stay behind. The -84 takes back the bag's step to the side, so that the
            // area is centred on the guest.
            return Guest.Add(train.Sit(hero, new(at.X, Floor), Size, order: 12), s_besideFeet, new(WagonsApart - 14, 420), new(-s_besideFeet.X, 19));
        })];
        stage.choices.AddRange(Lay(stage.Node, Material.Suitcase, 0.82f, suitcases));
        stage.places.AddRange(stage.guests.Select(static guest => guest.Place));
        foreach (var place in stage.places)
            (place.TakesAlong, place.SizeOf) = (true, static _ => BagSize);
        stage.isOnlyCarried = stage.showHandGuideAtAppear = true;
    }

    /// <summary>Boxes on a belt, whose lids are filled with shapes from the counter.</summary>
    internal static void AddBoxes(LidStage stage, Backdrop place, LidLook look, Color belt, SkeletonData friend, params LidRound[] rounds)
    {
        place.AddTo(stage.Node);
        stage.friend = stage.Node.Figure(friend, new(-510, BeltTop - 70), 1.25f, order: 5);
        // Records compare their arrays by reference, so this holds for the shared Sweets look, but
        // not for a new one with the same contents.
        if (look == LidLook.Sweets)
            stage.full = Polygons_SoundKey.mn412_object_appear_3;
        stage.belt = stage.Node.Belt(new(0, BeltTop - Belt.Top), 3400, belt, order: 10);
        stage.Node.AddTabletop(Colors.Wood, order: 50, CounterEdge);
        stage.boxes = [.. rounds.Select(round =>
        {
            // Each box is built in the middle of the belt; LidStage moves them all aside when it
            // is created, and brings them in one by one. A box uses orders 20 to 24, which keeps
            // it before the belt at 10 and behind the counter at 50.
            var box = LidBox.Add(stage.Node, look, round.Plan, round.Side, round.Missing, new(0, BeltTop), order: 20);
            (box.task, box.ending) = (round.Task, round.Ending);
            box.pieces = [.. Lay(stage.Node, look.Pieces, round.Side, round.Offer)];
            return box;
        })];
        // The stage gets the pieces and places of all rounds at once. The places of a box that
        // isn't open refuse every piece, so only the current lid can be filled.
        stage.choices.AddRange(stage.boxes.SelectMany(static box => box.pieces));
        stage.places.AddRange(stage.boxes.SelectMany(static box => box.Places));
    }

    /// <summary>Shapes on the counter before the child, side by side, however wide each is, in another order in every play.</summary>
    internal static Node[] Lay(Node stage, Material material, float side, Polygon[] shapes)
    {
        Rect[] areas = [.. shapes.Select(shape => shape.Outline(side).Bounds)];
        // The left end of the row, which is centred on 0. Widths of 100 and 60 with a gap of 30
        // start at -95; the second piece starts at 35 and ends at 95. The sum is the same in any
        // order, so it can be taken before shuffling.
        var x = -(areas.Sum(static area => area.Width) + (Apart * (areas.Length - 1))) / 2;
        // Each shape is paired with its bounds before the shuffle, so that they stay together. The
        // function moves x along as it goes, so the row must be run through just once, from left
        // to right.
        return [.. Game.Current.Random.Shuffle(shapes.Zip(areas)).Select((part, i) =>
        {
            var (shape, area) = part;
            // The colour follows the place in the row, not the shape, so it gives no hint; after
            // six it starts again.
            var color = s_colors[i % s_colors.Length];
            var picture = material.Piece(shape, side, color);
            // Moves the origin of the piece so that its left edge is at x and the middle of its
            // bounds at PiecesAt, even for shapes that reach further up than down.
            var piece = stage.Picture(picture, new(x - area.Left, PiecesAt - area.Center.Y), order: 60).Node;
            x += area.Width + Apart;
            piece.Name = $"{shape.Sides} sides";
            piece.Area(area.Size + new Vector2(2 * TouchMargin), area.Center);
            piece.Add<ShapePiece>();
            // LidBox compares this shape with the one its gap wants. Polygons are equal only if
            // they share the same array of corners, so a round must offer the very polygons of its
            // plan, not new ones with equal corners.
            piece.Add<PolygonPiece>(own => (own.shape, own.color) = (shape, color));
            BrightEdge.Add(piece, isSeenInHand: false);
            return piece;
        })];
    }

    private static readonly Picture s_plate = Picture.Draw("plate", 220, 62, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -3), new(216, 56))), Color.Rgb(0xC9D3E3));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 3), new(216, 54))), Color.White);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 2), new(150, 32))), Color.Rgb(0xE6EDF7));
    });
}
