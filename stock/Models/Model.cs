using Microsoft.ML.OnnxRuntime;

namespace Tovana.Stock;

/// <summary>A trained model that works on one core. It gives its memory back after each run, or keeps it and is twice as fast.</summary>
internal sealed class Model : IDisposable
{
    private readonly InferenceSession _session;

    public Model(string file, bool keepsMemory = false)
    {
        using var options = new SessionOptions
        {
            IntraOpNumThreads = 1,
            InterOpNumThreads = 1,
            EnableCpuMemArena = keepsMemory,
            LogSeverityLevel = OrtLoggingLevel.ORT_LOGGING_LEVEL_ERROR,
        };
        _session = new InferenceSession(file, options);
    }

    /// <summary>A row of numbers to put in.</summary>
    public static OrtValue Row<T>(T[] values) where T : unmanaged => OrtValue.CreateTensorValueFromMemory(values, [1, values.Length]);

    /// <summary>A list of numbers to put in.</summary>
    public static OrtValue List<T>(params T[] values) where T : unmanaged => OrtValue.CreateTensorValueFromMemory(values, [values.Length]);

    /// <summary>The numbers that come out first. What was put in is used up.</summary>
    public T[] Run<T>(params (string Name, OrtValue Value)[] inputs) where T : unmanaged
    {
        using var options = new RunOptions();
        try
        {
            using var results = _session.Run(options, [.. inputs.Select(static input => input.Name)], [.. inputs.Select(static input => input.Value)], [_session.OutputNames[0]]);
            return results[0].GetTensorDataAsSpan<T>().ToArray();
        }
        finally
        {
            foreach (var (_, value) in inputs)
                value.Dispose();
        }
    }

    public void Dispose() => _session.Dispose();
}
