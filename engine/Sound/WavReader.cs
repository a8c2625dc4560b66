/*
 * Turns the bytes of a WAV file into a SoundClip by walking its chunks in file order. A format
 * chunk yields the channel count and rate, and the first data chunk after a usable one ends the
 * walk, its samples turned into floats by ReadSamples. Other chunks are passed over, and running
 * out of them throws.
 */
using System.Buffers.Binary;

namespace Tovana.Engine;

/// <summary>Reads WAV files of 16 bits.</summary>
public static class WavReader
{
    private const int ChunkHeaderLength = 8;
    private const int FirstChunk = 12;

    /// <summary>The sound in these bytes; an <see cref="InvalidDataException"/> when there is none.</summary>
    public static SoundClip Read(string name, ReadOnlySpan<byte> file)
    {
        if (file.Length < FirstChunk || !file.StartsWith("RIFF"u8) || !file[8..].StartsWith("WAVE"u8))
            throw new InvalidDataException($"{name} is not a WAV file.");
        var (channels, rate) = (0, 0);
        for (var rest = file[FirstChunk..]; rest.Length >= ChunkHeaderLength;)
        {
            // A file written as a stream may name a length that it never reached.
            var length = (int)Math.Min(BinaryPrimitives.ReadUInt32LittleEndian(rest[4..]), rest.Length - ChunkHeaderLength);
            var chunk = rest.Slice(ChunkHeaderLength, length);
            if (rest.StartsWith("fmt "u8) && length >= 16)
            {
                if (BinaryPrimitives.ReadInt16LittleEndian(chunk[14..]) != 16)
                    throw new InvalidDataException($"{name} is not a WAV file of 16 bits.");
                channels = BinaryPrimitives.ReadInt16LittleEndian(chunk[2..]);
                rate = BinaryPrimitives.ReadInt32LittleEndian(chunk[4..]);
            }
            else if (rest.StartsWith("data"u8) && channels > 0 && rate > 0)
            {
                return new SoundClip(name, ReadSamples(chunk), channels, rate);
            }
            // A chunk of odd length is followed by a padding byte that its length leaves out: 5
            // bytes of content move on by 8 + 5 + 1 = 14. The minimum covers a last chunk without
            // that padding.
            rest = rest[Math.Min(rest.Length, ChunkHeaderLength + length + (length % 2))..];
        }
        throw new InvalidDataException($"{name} holds no sound.");
    }

    private static float[] ReadSamples(ReadOnlySpan<byte> data)
    {
        // The division rounds down, so an odd last byte is dropped.
        var samples = new float[data.Length / 2];
        for (var i = 0; i < samples.Length; i++)
            samples[i] = BinaryPrimitives.ReadInt16LittleEndian(data[(i * 2)..]) / (float)short.MaxValue;
        return samples;
    }
}
