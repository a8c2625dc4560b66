/*
 * Draws handwriting stroke by stroke into textures and checks what WritingReader and PhotoReader
 * make of it. Written takes the strokes of known digits and signs from DigitStrokes, other tests
 * compute their own, and Sheet paints both with a round blue pen. ReadAndForget wraps a reader so
 * that each texture is disposed once it is read. Many tests try all combinations of some measures
 * in a query that keeps only the misread ones, so that a failure tells which shapes went wrong. In
 * the strokes y grows upwards.
 */
namespace Tovana.Stock.Tests;

public sealed class WritingTests
{
    private static readonly Pixel s_white = new(255, 255, 255), s_blue = new(40, 90, 220), s_yellow = new(255, 236, 170);

    [Fact]
    public void WhatIsWrittenByHandIsRead()
    {
        string[] numbers = [.. Enumerable.Range(0, 10).Select(static digit => $"{digit}"), "10", "27", "38", "46", "59", "100", "365"];
        Assert.Equal(numbers, numbers.Select(static number => Written(number, s_white, 9)).Select(ReadAndForget(WritingReader.ReadNumber)));
        // Another pen, on a coloured pad that was photographed into the corner of an empty sheet.
        Assert.Equal(numbers, numbers.Select(static number => Written(number, s_yellow, 16)).Select(ReadAndForget(WritingReader.ReadNumber)));
        string[] signs = ["<", ">", "="];
        Assert.Equal(signs, signs.Select(static sign => Written(sign, s_yellow, 12)).Select(ReadAndForget(WritingReader.ReadSign)));
    }

    /// <summary>Most children write 1 without a flag, and seldom quite upright.</summary>
    [Fact]
    public void APlainStrokeIsAOne()
    {
        // These are 5 * 5 * 2 = 50 strokes. The point halfway up has only 0.4 of the lean, so with
        // a lean of 60 it lies at 324 instead of 330 and the stroke is slightly bent.
        var misread = from height in new[] { 240, 270, 300, 330, 360 }
                      from lean in new[] { -60, -30, 0, 30, 60 }
                      from pen in new[] { 9, 16 }
                      let read = ReadAndForget(WritingReader.ReadNumber)(Sheet(s_white, pen, [[new(300 + lean, 380), new(300 + (lean * 0.4f), 380 - (height / 2)), new(300, 380 - height)]]))
                      where read != "1"
                      select $"\"{read}\" at {height}, leaning by {lean}, pen {pen}";
        Assert.Empty(misread);
    }

    /// <summary>Many zeros have corners, and some ones their flag on the other side: neither is another digit, or one that looks the wrong way.</summary>
    [Fact]
    public void ZerosAndOnesAreReadHoweverTheyAreWritten()
    {
        // The remainder brings the last point back to the first, which closes the zero: with 4
        // corners, i = 4 gives the same angle as i = 0. The one beside it has its flag on the
        // right, from (460, 240) up to (420, 280).
        var misread = from corners in new[] { 4, 5, 6, 7 }
                      from turn in new[] { 0, 0.4f, 0.8f }
                      from width in new[] { 70, 95 }
                      let zero = Enumerable.Range(0, corners + 1).Select(i => turn + (i % corners * MathF.Tau / corners)).Select(angle => new Vector2(180 + (width * MathF.Cos(angle)), 180 + (100 * MathF.Sin(angle))))
                      let read = ReadAndForget(WritingReader.ReadNumber)(Sheet(s_white, 10, [[.. zero], [new(460, 240), new(420, 280), new(420, 80)]]))
                      where read != "01"
                      select $"\"{read}\" for a zero with {corners} corners, turned by {turn}, {width} wide";
        Assert.Empty(misread);
    }

    [Fact]
    public void ASixMayHaveASmallBelly()
    {
        // One stroke from the tip of the neck at the top left down and round the belly, ending at
        // (3, 40) close to where it came down. Only x is stretched below, so at 1.6 the belly is
        // about 125 wide while the six stays 185 high.
        Vector2[] six = [new(63, 185), new(38, 170), new(18, 145), new(5, 110), new(0, 70), new(3, 35), new(18, 10), new(43, 0), new(68, 10), new(78, 35), new(68, 60), new(43, 72), new(18, 65), new(3, 40)];
        var misread = from width in new[] { 1, 1.3f, 1.6f }
                      from pen in new[] { 8, 12 }
                      let read = ReadAndForget(WritingReader.ReadNumber)(Sheet(s_white, pen, [[.. six.Select(point => new Vector2(200 + (point.X * width), 80 + point.Y))]]))
                      where read != "6"
                      select $"\"{read}\" for one that is {width} times as wide, pen {pen}";
        Assert.Empty(misread);
    }

    /// <summary>Its stem is straight, or has a foot like the letter g; its head is closed, or not quite. No other digit is taken for one where a nine is waited for.</summary>
    [Fact]
    public void ANineMayHaveAFoot()
    {
        // The head is 17 points from the angle 0.7 round to where it began, or 0.8 radians short
        // of it when there is a gap. The stem runs down at x = 82, just beside the head's edge at
        // 80. With a foot of 0 its last points lie on the stem's own line; with 90 it swings left
        // to x = -8.
        var misread = from foot in new[] { 0, 30, 60, 90 }
                      from gap in new[] { 0, 0.8f }
                      from width in new[] { 0.9f, 1.2f }
                      from pen in new[] { 7, 12 }
                      let head = Enumerable.Range(0, 17).Select(i => 0.7f + (i * (MathF.Tau - gap) / 16)).Select(static angle => new Vector2(40 + (40 * MathF.Cos(angle)), 125 + (48 * MathF.Sin(angle))))
                      let stem = new Vector2[] { new(82, 172), new(82, 30), new(82 - (foot * 0.2f), 8), new(82 - (foot * 0.6f), 0), new(82 - foot, 14) }
                      let read = ReadAndForget(WritingReader.ReadNumber)(Sheet(s_white, pen, [.. new[] { head, stem }.Select(stroke => stroke.Select(point => new Vector2(200 + (point.X * width), 80 + point.Y)).ToArray())]))
                      where read != "9"
                      select $"\"{read}\" for a foot of {foot}, a gap of {gap}, {width} times as wide, pen {pen}";
        Assert.Empty(misread);
        // Waiting for a nine must not turn the other digits into one: each of them is still read
        // as itself.
        Assert.Equal("012345678", string.Concat("012345678".Select(static digit => ReadAndForget(static picture => WritingReader.ReadNumber(picture, "9"))(Written($"{digit}", s_white, 12)))));
    }

    /// <summary>Many children write &lt; and &gt; without a corner. A straight stroke and a digit are still no signs.</summary>
    [Fact]
    public void ASignMayBeBowed()
    {
        // The bow runs from -angle to +angle in 24 equal parts, so 115 makes an arc of 230
        // degrees, more than half a circle. With side 1 the cosine is subtracted and the arc
        // bulges to the left, as "<" does; -1 gives the other sign.
        var misread = from angle in new[] { 55, 70, 85, 100, 115 }
                      from side in new[] { 1, -1 }
                      from pen in new[] { 9, 16 }
                      let bow = Enumerable.Range(-12, 25).Select(i => float.DegreesToRadians(i * angle / 12f)).Select(turn => new Vector2(300 - (side * 110 * MathF.Cos(turn)), 180 + (110 * MathF.Sin(turn))))
                      let read = ReadAndForget(WritingReader.ReadSign)(Sheet(s_white, pen, [[.. bow]]))
                      where read != (side > 0 ? "<" : ">")
                      select $"\"{read}\" for a bow of {angle} degrees to each side, pen {pen}";
        Assert.Empty(misread);
        // The answers are joined, so a single digit that is taken for a sign already makes the
        // text differ from the empty one.
        Assert.Equal("", string.Concat("0123456789".Select(static digit => ReadAndForget(WritingReader.ReadSign)(Written($"{digit}", s_white, 12)))));
        Assert.Equal("", ReadAndForget(WritingReader.ReadSign)(Sheet(s_white, 12, [[new(280, 60), new(310, 300)]])));
    }

    /// <summary>Two upright lines mean the same as two that lie, whatever else stands there is passed over, and whoever writes two signs means the second one.</summary>
    [Theory]
    [InlineData("11", "=")]
    [InlineData("1<", "<")]
    [InlineData("<3", "<")]
    [InlineData("<>", ">")]
    [InlineData("13", "")]
    public void TheLastSignCounts(string written, string sign) => Assert.Equal(sign, ReadAndForget(WritingReader.ReadSign)(Written(written, s_white, 12)));

    [Fact]
    public void WhatCannotBeReadIsNotGuessed()
    {
        Assert.Equal("", ReadAndForget(WritingReader.ReadNumber)(Sheet(s_white, 10, [])));
        Vector2[] zigzag = [.. Enumerable.Range(0, 14).Select(static i => new Vector2(150 + (i * 12), i % 2 == 0 ? 120 : 260))];
        Assert.Equal("", ReadAndForget(WritingReader.ReadNumber)(Sheet(s_white, 8, [zigzag])));
        // The seven alone could be read, but one unreadable shape beside it makes the whole answer
        // empty, rather than a number with something missing.
        Assert.Equal("", ReadAndForget(WritingReader.ReadNumber)(Sheet(s_white, 8, [zigzag, .. DigitStrokes.Of("7", new Rect(380, 100, 120, 200))])));
    }

    [Fact]
    public void DigitsThatLookTheOtherWayAreKnown()
    {
        // The second value is what is seen in the mirrored strokes: turning 12 round also swaps
        // the places of its digits, so 21 is expected.
        foreach (var (number, seen) in new[] { ("2", "2"), ("3", "3"), ("6", "6"), ("7", "7"), ("9", "9"), ("12", "21") })
        {
            // The strokes fill x from 100 to 340, and 440 - x swaps these two ends, so the writing
            // is mirrored within the same place.
            Vector2[][] strokes = [.. DigitStrokes.Of(number, new Rect(100, 60, 240, 260)).Select(static stroke => stroke.Select(static point => new Vector2(440 - point.X, point.Y)).ToArray())];
            Assert.Equal("", ReadAndForget(WritingReader.ReadNumber)(Sheet(s_white, 12, strokes)));
            Assert.Equal(seen, ReadAndForget(WritingReader.ReadMirrored)(Sheet(s_white, 12, strokes)));
        }
    }

    /// <summary>A six with a long neck and a belly that hardly closes is one where a six is waited for. Loops without end are nothing, whatever is waited for.</summary>
    [Fact]
    public void AShakyDigitIsReadWhereItIsWaitedFor()
    {
        var shaky = from digit in "0123456789"
                    from turn in new[] { 0, 2, 4 }
                    let read = Read($"{digit}", DigitStrokes.Of($"{digit}", new Rect(100, 60, 240, 260)).Select(stroke => Shake(stroke, turn)))
                    where read != $"{digit}"
                    select $"\"{read}\" for a shaky {digit}";
        Assert.Empty(shaky);
        // The angle grows to 89 * 0.35, about 31 radians, which is almost five rounds, while the
        // middle moves one pixel to the right with each point.
        Vector2[] loops = [.. Enumerable.Range(0, 90).Select(static i => new Vector2(260 + i + (70 * MathF.Cos(i * 0.35f)), 190 + (70 * MathF.Sin(i * 0.35f))))];
        Assert.Equal("", string.Concat("0123456789".Select(digit => Read($"{digit}", [loops]))));

        static string Read(string wanted, IEnumerable<IReadOnlyList<Vector2>> strokes) => ReadAndForget(picture => WritingReader.ReadNumber(picture, wanted))(Sheet(s_white, 10, [.. strokes]));

        // Each piece of the stroke is cut into ten points, and each is moved by up to 8 pixels
        // along both axes. The shift in x depends on y and the other way round, in waves about 126
        // pixels long, and turn sets where the waves begin. The very last point of the stroke is
        // left out.
        static Vector2[] Shake(IReadOnlyList<Vector2> stroke, float turn) => [.. stroke.Zip(stroke.Skip(1)).SelectMany(static way => Enumerable.Range(0, 10).Select(i => Vector2.Lerp(way.First, way.Second, i / 10f)))
            .Select(point => point + (8 * new Vector2(MathF.Sin((point.Y * 0.05f) + turn), MathF.Sin((point.X * 0.05f) + turn))))];
    }

    /// <summary>Sheets that somebody holds before a camera, one of them at an angle.</summary>
    [Theory]
    [InlineData("3", "")]
    [InlineData("8", "5")]
    [InlineData("12", "")]
    [InlineData("20", "4")]
    [InlineData("", "")]
    public void NumbersOnSheetsAreReadInAPhoto(string large, string small)
    {
        using var photo = Picture.Draw($"photo of {large} and {small}", 640, 480, p =>
        {
            p.Fill(Craft.Box(0, 0, 640, 480), Color.Rgb(0x7090A0));
            p.Draw(Pictures.Get("man"), Rect.Around(new(-190, 90), new(230)));
            // Places are counted from the middle of the photo with y upwards. A sheet without a
            // number isn't drawn at all, so the case with two empty texts leaves just the man, in
            // whom no number may be found.
            p.At(Craft.Turned(120, -40, -7), p => Hold(p, large, 260));
            p.At(-210, -130, p => Hold(p, small, 130));
        }).ToTexture();
        var numbers = PhotoReader.ReadNumbers(photo);
        // The large number has to come first, although its sheet is to the right of the small one.
        Assert.Equal(new[] { large, small }.Where(static number => number.Length > 0), numbers.Select(static number => number.Text));
        // The middle of the photo's right half, lower than its own.
        Assert.True(large.Length == 0 || Vector2.Distance((numbers[0].From + numbers[0].To) / 2, new(440, 280)) < 30);

        static void Hold(Painter p, string number, float width)
        {
            if (number.Length == 0)
                return;
            p.Fill(Craft.Box(0, 0, width, width * 0.8f), Color.White);
            // The writing takes 0.8 of the sheet's width and 0.55 of that width in height, and the
            // pen grows with the sheet: a width of 260 gives 208 x 143 and a line of about 12.
            foreach (var stroke in DigitStrokes.Of(number, Rect.Around(default, new Vector2(0.8f, 0.55f) * width)))
                p.Stroke(Shape.Draw(line => stroke.Skip(1).Aggregate(line.Move(stroke[0].X, stroke[0].Y), static (line, point) => line.Line(point.X, point.Y))), Color.Rgb(0x2B2F4A), width / 22);
        }
    }

    /// <summary>
    /// Takes over the texture: it is disposed even if the reader throws, so a picture can be read
    /// only once. In a lazy query this also means that each sheet is gone before the next is drawn.
    /// </summary>
    private static Func<Texture, string> ReadAndForget(Func<Texture, string> read) => picture =>
    {
        using (picture)
            return read(picture);
    };

    /// <summary>
    /// The strokes stay 60 pixels away from the borders of the 600 x 360 paper, more than the
    /// widest pen used here.
    /// </summary>
    private static Texture Written(string text, Pixel paper, float pen) => Sheet(paper, pen, DigitStrokes.Of(text, new Rect(60, 60, 480, 240)));

    /// <summary>A white sheet of 900 x 500; paper of another colour covers 600 x 360 of it.</summary>
    private static Texture Sheet(Pixel paper, float pen, IReadOnlyList<IReadOnlyList<Vector2>> strokes)
    {
        var pixels = new Pixel[900 * 500];
        for (var i = 0; i < pixels.Length; i++)
            pixels[i] = i % 900 < 600 && i / 900 < 360 ? paper : s_white;
        // The pen moves less than a pixel at a time, so its discs overlap without gaps. The 1 that
        // is added to the distance keeps the step finite where two points are the same. A stroke
        // of one point has no pairs and leaves no mark.
        foreach (var stroke in strokes)
            foreach (var (from, to) in stroke.Zip(stroke.Skip(1)))
                for (var share = 0f; share <= 1; share += 1 / (1 + Vector2.Distance(from, to)))
                    for (var i = 0; i < 40 * 40; i++)
                    {
                        // The counter i walks through the square row by row, giving offsets from
                        // -20 to 19, and the length test below cuts the round tip out of it.
                        var (way, middle) = (new Vector2((i % 40) - 20, (i / 40) - 20), Vector2.Lerp(from, to, share));
                        if (way.Length() < pen)
                            pixels[((int)(middle.Y + way.Y) * 900) + (int)(middle.X + way.X)] = s_blue;
                    }
        return new(900, 500, pixels);
    }
}
