/*
 * Trains the net that reads written signs and saves it after the last round. Each round mixes bent
 * copies of the known digits with drawn signs and scribbles, and goes through them in batches.
 * Four lessons share a batch and add up the wanted changes, then Learn alone alters the net. After
 * each round the share of right answers is printed.
 */
using Tovana.Build;

const int Rounds = 12, Batch = 64, Hands = 4, DrawnOfEach = 2500, Scribbles = 8000;
const float Calm = 0.9f, Steady = 0.999f;

var folder = await WrittenDigits.Fetch();
var (known, unseen) = (WrittenDigits.Read(folder, "train"), WrittenDigits.Read(folder, "t10k"));
var random = new Random(4);
var net = new ReadingNet();
// The numbers follow the order of Knowledge: 25 inputs give weights within ±sqrt(6 / 25), about
// ±0.49, and a 0 leaves the biases as they are.
foreach (var (part, inputs) in net.Knowledge.Zip([25, 0, 200, 0, 256, 0, 128, 0]))
    for (var i = 0; i < part.Length && inputs > 0; i++)
        part[i] = (random.NextSingle() - 0.5f) * 2 * MathF.Sqrt(6f / inputs);

var (lessons, step) = (Enumerable.Range(0, Hands).Select(_ => new Lesson(net)).ToArray(), 0);
float[][] speeds = [.. net.Knowledge.Select(part => new float[part.Length])], powers = [.. net.Knowledge.Select(part => new float[part.Length])];
for (var round = 0; round < Rounds; round++)
{
    var examples = Examples(round);
    random.Shuffle(examples);
    for (var at = 0; at + Batch <= examples.Length; at += Batch)
    {
        // Hand 1 takes examples 1, 5, 9 and so on, so no two threads use the same lesson. Learn
        // has to wait until all are through.
        Parallel.For(0, Hands, hand =>
        {
            for (var i = hand; i < Batch; i += Hands)
                lessons[hand].Take(examples[at + i]);
        });
        // The pace falls from 0.002 in the first round to 0.00004 in the last; Rounds must be
        // above 1.
        Learn(0.002f * MathF.Pow(0.02f, round / (Rounds - 1f)));
    }
    Console.WriteLine($"Round {round + 1}: reads {Share(unseen.Select(sheet => new Example(WrittenSign.Fit(Trim(sheet.Ink, 28, out var width), width), sheet.Digit))):P2} of unseen digits, "
        + $"{Share(Drawn(new Random(-1 - round), 200, 600)):P2} of a child's");
}
net.Save(Path.Combine(args.Length > 0 ? args[0] : "../../stock/Writing", "Writing.net"));

float Share(IEnumerable<Example> tests) => (float)tests.AsParallel().Average(test => net.Read(test.Picture) is var answers && Array.IndexOf(answers, answers.Max()) == test.Answer ? 1d : 0d);

Example[] Examples(int round) =>
[
    .. known.AsParallel().Select((sheet, i) => new Example(Bend(sheet.Ink, new Random((round * known.Length) + i)), sheet.Digit)),
    .. Drawn(new Random(round), DrawnOfEach, Scribbles),
];

static IEnumerable<Example> Drawn(Random random, int ofEach, int scribbles)
{
    var hand = new ChildHand(random);
    for (var i = 0; i < ofEach * ReadingNet.Signs.Length; i++)
        yield return Fit(hand.Write(ReadingNet.Signs[i % ReadingNet.Signs.Length]), i % ReadingNet.Signs.Length);
    // Scribbles get the answer behind the last sign, which means "no sign".
    for (var i = 0; i < scribbles; i++)
        yield return Fit(hand.Scribble(), ReadingNet.Signs.Length);
}

static Example Fit((float[] Ink, int Width) sheet, int answer) => new(WrittenSign.Fit(Trim(sheet.Ink, sheet.Width, out var width), width), answer);

// A digit is read whether it is turned, slanted or narrow: each round shows it differently.
static float[] Bend(float[] ink, Random random)
{
    float Range(float size) => (random.NextSingle() - 0.5f) * 2 * size;
    var bend = Matrix3x2.CreateScale(1 + Range(0.15f), 1 + Range(0.15f)) * Matrix3x2.CreateSkew(Range(0.25f), Range(0.1f)) * Matrix3x2.CreateRotation(Range(0.2f));
    var bent = new float[40 * 40];
    for (var i = 0; i < bent.Length; i++)
    {
        // Looks up where each point of the new sheet comes from, so no holes appear. The middle,
        // 19.5, falls on the old middle, 13.5.
        var place = Vector2.Transform(new Vector2((i % 40) - 19.5f, (i / 40) - 19.5f), bend) + new Vector2(13.5f);
        var (x, y) = ((int)MathF.Floor(place.X), (int)MathF.Floor(place.Y));
        // Four neighbours are mixed, so x and y end at 26; what comes from outside stays 0.
        if (x >= 0 && x < 27 && y >= 0 && y < 27)
            bent[i] = float.Lerp(float.Lerp(ink[(y * 28) + x], ink[(y * 28) + x + 1], place.X - x), float.Lerp(ink[((y + 1) * 28) + x], ink[((y + 1) * 28) + x + 1], place.X - x), place.Y - y);
    }
    return WrittenSign.Fit(Trim(bent, 40, out var width), width);
}

// Only the part on which something is written, as the reader cuts it out.
static float[] Trim(float[] ink, int sheetWidth, out int width)
{
    // At least one point must be above 0.35, or Min throws. Fainter ink inside the frame is kept.
    var written = Enumerable.Range(0, ink.Length).Where(i => ink[i] > 0.35f).ToArray();
    int left = written.Min(i => i % sheetWidth), bottom = written.Min(i => i / sheetWidth), top = written.Max(i => i / sheetWidth);
    width = written.Max(i => i % sheetWidth) - left + 1;
    var rows = new float[width * (top - bottom + 1)];
    for (var i = 0; i < rows.Length; i++)
        rows[i] = ink[((bottom + (i / width)) * sheetWidth) + left + (i % width)];
    return rows;
}

// One step of Adam on the mean change of the batch; the sums are emptied for the next one.
void Learn(float pace)
{
    step++;
    for (var part = 0; part < speeds.Length; part++)
        for (var i = 0; i < speeds[part].Length; i++)
        {
            var change = 0f;
            foreach (var lesson in lessons)
            {
                change += lesson.Changes[part][i] / Batch;
                lesson.Changes[part][i] = 0;
            }
            speeds[part][i] = (speeds[part][i] * Calm) + (change * (1 - Calm));
            powers[part][i] = (powers[part][i] * Steady) + (change * change * (1 - Steady));
            // The averages start at 0, and the divisors make up for it: in step 1 they are 0.1 and
            // 0.001, which gives back change and its square, so a number moves by about pace. With
            // step still 0 they would be 0.
            net.Knowledge[part][i] -= pace * speeds[part][i] / (1 - MathF.Pow(Calm, step)) / (MathF.Sqrt(powers[part][i] / (1 - MathF.Pow(Steady, step))) + 1e-8f);
        }
}
