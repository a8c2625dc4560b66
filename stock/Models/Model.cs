using Microsoft.ML.OnnxRuntime;

namespace Tovana.Stock;

/// <summary>A trained model that works on one core. It gives its memory back after each run, or keeps it and is twice as fast.</summary>
internal sealed class Model : IDisposable
{
    private const string Unfolded = ".ort";

    private readonly InferenceSession _session;

    static Model() => Discretion.Demand();

    /// <param name="mayFindNothing">Whether its steps may have nothing left to work on. The fastest order of numbers can't do that.</param>
    public Model(string file, bool keepsMemory = false, bool mayFindNothing = false)
    {
        using var options = new SessionOptions
        {
            IntraOpNumThreads = 1,
            InterOpNumThreads = 1,
            EnableCpuMemArena = keepsMemory,
            EnableMemoryPattern = keepsMemory,
            GraphOptimizationLevel = mayFindNothing ? GraphOptimizationLevel.ORT_ENABLE_EXTENDED : GraphOptimizationLevel.ORT_ENABLE_ALL,
            LogSeverityLevel = OrtLoggingLevel.ORT_LOGGING_LEVEL_ERROR,
        };
        // One that was unfolded is used where it lies in its file, without a copy in another order: it is there four times as soon, and in nobody's way.
        if (file.EndsWith(Unfolded, StringComparison.Ordinal))
            foreach (var setting in new[] { "session.use_memory_mapped_ort_model", "session.use_ort_model_bytes_for_initializers", "session.disable_prepacking" })
                options.AddSessionConfigEntry(setting, "1");
        _session = new InferenceSession(file, options);
    }

    /// <summary>Writes a model as it is when it has been opened: larger, but ready to be used on any computer.</summary>
    public static void Unfold(string model, string file)
    {
        using var options = new SessionOptions { GraphOptimizationLevel = GraphOptimizationLevel.ORT_ENABLE_EXTENDED, OptimizedModelFilePath = file };
        options.AddSessionConfigEntry("session.save_model_format", "ORT");
        new InferenceSession(model, options).Dispose();
    }

    /// <summary>A row of numbers to put in.</summary>
    public static OrtValue Row<T>(T[] values) where T : unmanaged => Table(values, 1);

    /// <summary>A list of numbers to put in.</summary>
    public static OrtValue List<T>(params T[] values) where T : unmanaged => OrtValue.CreateTensorValueFromMemory(values, [values.Length]);

    /// <summary>So many rows of numbers to put in; in a picture each has so many points.</summary>
    public static OrtValue Table<T>(T[] values, int rows, int points = 0) where T : unmanaged => OrtValue.CreateTensorValueFromMemory(
        values, points == 0 ? [rows, rows == 0 ? 0 : values.Length / rows] : [rows, points, values.Length / rows / points]);

    /// <summary>The numbers that come out first. What was put in is used up.</summary>
    public T[] Run<T>(params (string Name, OrtValue Value)[] inputs) where T : unmanaged => Run<T>(1, inputs)[0];

    /// <summary>The numbers that come out first, second and so on. What was put in is used up.</summary>
    public T[][] Run<T>(int outputs, params (string Name, OrtValue Value)[] inputs) where T : unmanaged
    {
        using var options = new RunOptions();
        try
        {
            using var results = _session.Run(options, [.. inputs.Select(static input => input.Name)], [.. inputs.Select(static input => input.Value)], [.. _session.OutputNames.Take(outputs)]);
            return [.. results.Select(static result => result.GetTensorDataAsSpan<T>().ToArray())];
        }
        finally
        {
            foreach (var (_, value) in inputs)
                value.Dispose();
        }
    }

    public void Dispose() => _session.Dispose();
}
