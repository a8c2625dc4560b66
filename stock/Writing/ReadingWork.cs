namespace Tovana.Stock;

/// <summary>What a <see cref="ReadingNet"/> finds in one picture, layer by layer.</summary>
public sealed class ReadingWork(ReadingNet net)
{
    public float[] SeenLines { get; } = new float[net.Lines.Outputs * net.Lines.SeenSide * net.Lines.SeenSide];
    public float[] Lines { get; } = new float[net.Lines.Outputs * net.Lines.OutputSide * net.Lines.OutputSide];
    public float[] SeenForms { get; } = new float[net.Forms.Outputs * net.Forms.SeenSide * net.Forms.SeenSide];
    public float[] Forms { get; } = new float[net.Forms.Outputs * net.Forms.OutputSide * net.Forms.OutputSide];
    public float[] Thoughts { get; } = new float[net.ThoughtBiases.Length];
    public float[] Answers { get; } = new float[net.AnswerBiases.Length];
}
