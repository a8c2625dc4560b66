/*
 * Teaches by backpropagation: Take lets the net read a picture, compares its answers with the
 * right one and carries the faults back from the answers to the picture. On the way each Layer
 * adds to Changes what its weights and biases had to do with them. The scratch arrays belong to
 * one Lesson, so threads need one each. Changes grows with each example until the caller sets it
 * to 0.
 */
namespace Tovana.Build;

/// <summary>Finds out how each number of a net would have to change for better answers.</summary>
internal sealed class Lesson(ReadingNet net)
{
    private readonly ReadingWork _work = new(net);
    private readonly float[] _thoughts = new float[net.ThoughtBiases.Length];
    private readonly float[] _forms = new float[net.Forms.Outputs * net.Forms.OutputSide * net.Forms.OutputSide];
    private readonly float[] _lines = new float[net.Lines.Outputs * net.Lines.OutputSide * net.Lines.OutputSide];

    /// <summary>The wanted changes, summed up over all examples, in the order of the net's knowledge.</summary>
    public float[][] Changes { get; } = [.. net.Knowledge.Select(part => new float[part.Length])];

    /// <summary>Reads one example; true when the answer was right.</summary>
    public bool Take(Example example)
    {
        net.Read(example.Picture, _work);
        var right = _work.Answers.AsSpan().IndexOf(_work.Answers.Max()) == example.Answer;
        // Answers now holds the faults: 0.7 for the right sign turns into -0.3, a wrong 0.2 stays.
        // This overwrites the array, so the best answer is looked up before.
        _work.Answers[example.Answer]--;

        Array.Clear(_thoughts);
        // Changes has weights, then biases, for each layer from the picture upwards, so the way
        // back begins with 6 and 7.
        Layer(_work.Answers, _work.Thoughts, net.AnswerWeights, Changes[6], Changes[7], _thoughts);
        Array.Clear(_forms);
        Layer(_thoughts, _work.Forms, net.ThoughtWeights, Changes[4], Changes[5], _forms);
        Array.Clear(_lines);
        Layer(net.Forms, _forms, _work.Forms, _work.SeenForms, _work.Lines, Changes[2], Changes[3], _lines);
        Layer(net.Lines, _lines, _work.Lines, _work.SeenLines, example.Picture, Changes[0], Changes[1], null);
        return right;
    }

    private static void Layer(float[] faults, float[] input, float[] weights, float[] changes, float[] biases, float[] inputFaults)
    {
        for (var i = 0; i < faults.Length; i++)
        {
            if (faults[i] == 0)
                continue;
            biases[i] += faults[i];
            Numbers.Add(input, faults[i], changes.AsSpan(i * input.Length, input.Length));
            Numbers.Add(weights.AsSpan(i * input.Length, input.Length), faults[i], inputFaults);
        }
        // An input that wasn't above 0 passes no fault on, as with a rectifier, whose slope is 0
        // there.
        for (var i = 0; i < input.Length; i++)
            inputFaults[i] = input[i] > 0 ? inputFaults[i] : 0;
    }

    private static void Layer(Convolution layer, float[] faults, float[] output, float[] seen, float[] input, float[] changes, float[] biases, float[]? inputFaults)
    {
        // Only the strongest of four neighbours was heard, so only it is to blame.
        var blame = new float[seen.Length];
        for (var i = 0; i < faults.Length; i++)
            if (faults[i] != 0 && output[i] > 0)
            {
                // With an OutputSide of 10, i = 123 would be picture 1, place 23: column 3, row 2.
                var (picture, place) = Math.DivRem(i, layer.OutputSide * layer.OutputSide);
                blame[layer.Strongest(seen, picture, place % layer.OutputSide, place / layer.OutputSide)] = faults[i];
                biases[picture] += faults[i];
            }
        // Weights lie in the order of these loops, so a running count finds them. Each joins a
        // whole row of blame with the input row shifted by dx and dy.
        var weight = 0;
        for (var o = 0; o < layer.Outputs; o++)
            for (var i = 0; i < layer.Inputs; i++)
                for (var dy = 0; dy < Convolution.Reach; dy++)
                    for (var dx = 0; dx < Convolution.Reach; dx++, weight++)
                        for (var y = 0; y < layer.SeenSide; y++)
                        {
                            var row = blame.AsSpan(layer.SeenAt(o, 0, y), layer.SeenSide);
                            var place = layer.InputAt(i, dx, y + dy);
                            changes[weight] += Numbers.Multiply(row, input.AsSpan(place, layer.SeenSide));
                            if (inputFaults is not null)
                                Numbers.Add(row, layer.Weights[weight], inputFaults.AsSpan(place, layer.SeenSide));
                        }
    }
}
