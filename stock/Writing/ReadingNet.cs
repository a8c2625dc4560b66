namespace Tovana.Stock;

/// <summary>Tells which sign a small picture shows. What it knows it has learned from build/writing-trainer.</summary>
public sealed class ReadingNet
{
    /// <summary>All signs that it knows. One more answer stands behind them: nothing that can be read.</summary>
    public const string Signs = "0123456789<>=";

    private const int Thoughts = 128;

    public Convolution Lines { get; } = new(1, WrittenSign.Side, 8);
    public Convolution Forms { get; } = new(8, 12, 16);

    /// <summary>From forms to thoughts, and from thoughts to answers: a row of weights and a bias for each.</summary>
    public float[] ThoughtWeights { get; } = new float[Thoughts * 256];
    public float[] ThoughtBiases { get; } = new float[Thoughts];
    public float[] AnswerWeights { get; } = new float[(Signs.Length + 1) * Thoughts];
    public float[] AnswerBiases { get; } = new float[Signs.Length + 1];

    /// <summary>All that it has learned.</summary>
    public IReadOnlyList<float[]> Knowledge => [Lines.Weights, Lines.Biases, Forms.Weights, Forms.Biases, ThoughtWeights, ThoughtBiases, AnswerWeights, AnswerBiases];

    public static ReadingNet Load()
    {
        using var file = typeof(ReadingNet).Assembly.GetManifestResourceStream("Writing.net")!;
        using var reader = new BinaryReader(file);
        var net = new ReadingNet();
        foreach (var part in net.Knowledge)
            for (var i = 0; i < part.Length; i++)
                part[i] = (float)reader.ReadHalf();
        return net;
    }

    public void Save(string path)
    {
        using var writer = new BinaryWriter(File.Create(path));
        foreach (var number in Knowledge.SelectMany(part => part))
            writer.Write((Half)number);
    }

    /// <summary>How likely each answer is.</summary>
    public float[] Read(float[] picture)
    {
        var work = new ReadingWork(this);
        Read(picture, work);
        return work.Answers;
    }

    /// <summary>The same, with everything that was found on the way.</summary>
    public void Read(float[] picture, ReadingWork work)
    {
        Lines.Run(picture, work.SeenLines, work.Lines);
        Forms.Run(work.Lines, work.SeenForms, work.Forms);
        for (var i = 0; i < Thoughts; i++)
            work.Thoughts[i] = MathF.Max(0, ThoughtBiases[i] + Numbers.Multiply(work.Forms, ThoughtWeights.AsSpan(i * work.Forms.Length, work.Forms.Length)));
        for (var i = 0; i < work.Answers.Length; i++)
            work.Answers[i] = AnswerBiases[i] + Numbers.Multiply(work.Thoughts, AnswerWeights.AsSpan(i * Thoughts, Thoughts));
        var highest = work.Answers.Max();
        for (var i = 0; i < work.Answers.Length; i++)
            work.Answers[i] = MathF.Exp(work.Answers[i] - highest);
        var all = work.Answers.Sum();
        for (var i = 0; i < work.Answers.Length; i++)
            work.Answers[i] /= all;
    }
}
