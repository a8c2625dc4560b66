namespace Tovana.Modules.Ulvi.Contents;

/// <summary>Blocks that look the same are the same to a child: each fits wherever one of them is missing. One that would have to lie otherwise doesn't.</summary>
internal static class RoadBlocks
{
    private const int Quarters = 4, Samples = 16;
    private const float SameSize = 2, SameArea = 0.99f;

    /// <summary>By how many quarters the form has to be turned to be the other one; null when it is another form.</summary>
    internal static int? QuartersTo(this Shape form, Shape other)
    {
        for (var quarters = 0; quarters < Quarters; quarters++)
            if (Covers(form.Upright(quarters * 90), other.Upright(0)))
                return quarters;
        return null;
    }

    /// <summary>Turned by so many degrees, around its middle.</summary>
    internal static Shape Upright(this Shape form, float degrees)
    {
        var middle = form.Bounds.Center;
        var turned = form.Move(-middle.X, -middle.Y).Transform(Matrix3x2.CreateRotation(degrees * MathF.PI / 180));
        return turned.Move(-turned.Bounds.Center.X, -turned.Bounds.Center.Y);
    }

    /// <summary>Lets a hole take every block that looks like its own. Whose hole it was gets the one that is still free.</summary>
    internal static void TakesEqualOnes(this UlviDrop hole, IReadOnlyList<(UlviObject Block, Shape Form)> blocks)
    {
        var form = blocks.First(block => block.Block.dropCouple == hole).Form;
        LoosePiece[] equal = [.. blocks.Where(block => block.Form.QuartersTo(form) == 0).Select(static block => block.Block)];
        var takes = hole.Takes;
        hole.Takes = piece => equal.Contains(piece) && takes(Owner());
        hole.Received += drop =>
        {
            if (!drop.IsRight || drop.Piece is not UlviObject block)
                return;
            (Owner().dropCouple, block.dropCouple) = (block.dropCouple, hole);
        };

        UlviObject Owner() => blocks.First(block => block.Block.dropCouple == hole).Block;
    }

    private static bool Covers(Shape form, Shape other)
    {
        var area = other.Bounds;
        if (Vector2.Distance(form.Bounds.Size, area.Size) > SameSize)
            return false;
        var same = 0;
        for (var i = 0; i < Samples * Samples; i++)
        {
            var point = new Vector2(area.Left + ((i % Samples) + 0.5f) * area.Width / Samples, area.Bottom + ((i / Samples) + 0.5f) * area.Height / Samples);
            same += form.Contains(point) == other.Contains(point) ? 1 : 0;
        }
        return same >= SameArea * Samples * Samples;
    }
}
